/*
 * Joins the press handling of OvTouchFeedback to the look of OvKeyValueRow.
 */
import type { ComponentProps } from 'react';
import { OvKeyValueRow } from './OvKeyValueRow';
import { OvTouchFeedback } from './OvTouchFeedback';

/**
 * Only the texts can be passed on, so no caller can hide the chevron or restyle the row.
 */
type OvDisclosureRowProps = Pick<
  ComponentProps<typeof OvKeyValueRow>,
  'leftText' | 'rightText' | 'leftTextExtraStyle'
> & {
  readonly onPress: () => void;
  readonly testID?: string;
};

/** A key-value row that opens something. */
export const OvDisclosureRow = ({ onPress, testID, ...texts }: OvDisclosureRowProps) => (
  <OvTouchFeedback onPress={onPress} testID={testID}>
    <OvKeyValueRow {...texts} disclosureIndicator="visible" />
  </OvTouchFeedback>
);
