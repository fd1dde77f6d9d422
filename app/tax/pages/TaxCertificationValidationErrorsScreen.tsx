/*
 * Lists the messages of the errors that the navigation passes in, between an introduction and a
 * closing hint. It reads nothing from the store and gives TaxPage no footer, so it has no button
 * of its own to go on.
 */
import { Text } from 'react-native';

import { strings } from '../../core/i18n/strings';
import { getPassedNavigationProps, type ScreenProps } from '../../core/navigation/navigation';
import type { SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS } from '../../core/navigation/routeNames';
import { PageTitle } from '../../ui/pages/PageTitle';
import { BulletPointArray } from '../../ui/rows/bulletPoints';
import type { TaxValidationError } from '../taxCertificationRecords';
import { TaxPage, taxStyles } from './TaxPage';

declare module '../../core/navigation/routeProps' {
  interface RouteProps {
    /**
     * Takes whole error records, of which only the message is shown, in the order given.
     */
    [SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS]: {
      readonly errors: readonly TaxValidationError[];
    };
  }
}

/** Why a signed form was refused; the way back leads through its pages. */
export const TaxCertificationValidationErrorsScreen = ({
  route,
}: ScreenProps<typeof SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS>) => (
  <TaxPage>
    <PageTitle style={taxStyles.text}>{strings.tax_certification_error_description}</PageTitle>
    <BulletPointArray
      input={getPassedNavigationProps(route).errors.map(({ message }) => message)}
    />
    <Text style={taxStyles.text}>{strings.tax_certification_error_back}</Text>
  </TaxPage>
);
