/*
 * Renders the contact block for two brands in turn, with the receivers of the build replaced by
 * made-up ones.
 */
import { render } from '@testing-library/react-native';

import { ORVELLA, setBrand, ZALBROOK } from '../../core/brand/brandIdentity';
import * as buildSettings from '../../core/brand/buildSettings';
import { TaxCertificationContactInfo } from './ContactInfo';

const receiver = {
  fax: '555-0100',
  regularMail: { recipient: 'Tax Desk', address: 'Box 1\nPortland' },
  overnightCourier: { recipient: 'Tax Desk', address: '1 Pier Road\nPortland' },
};

test('names who takes forms on paper for this brand, and nobody where the build names none', () => {
  // Only "orvella" is filled in, so the other brand finds no receiver and the block must vanish.
  // The property is replaced on the module object, where the component reads it at each render.
  jest.replaceProperty(buildSettings, 'taxFormReceivers', { orvella: receiver });
  setBrand(ORVELLA);
  const page = render(<TaxCertificationContactInfo />);
  page.getByText('555-0100 (by fax)');
  page.getByText('Tax Desk\nBox 1\nPortland\n(by regular mail)');
  page.getByText('Tax Desk\n1 Pier Road\nPortland\n(by overnight courier)');

  setBrand(ZALBROOK);
  page.rerender(<TaxCertificationContactInfo />);
  expect(page.toJSON()).toBeNull();
});
