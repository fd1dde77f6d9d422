/*
 * Picks the Android or the iOS segmented control by platform; both take the same props and get
 * them unchanged.
 */
import { isPlatformAndroid } from '../../core/device/device';
import { OvSegmentedControlAndroid } from './OvSegmentedControlAndroid';
import { OvSegmentedControlIOS } from './OvSegmentedControlIOS';
import type { SegmentedControlProps } from './segments';

export const OvSegmentedControl = (props: SegmentedControlProps) =>
  isPlatformAndroid() ? (
    <OvSegmentedControlAndroid {...props} />
  ) : (
    <OvSegmentedControlIOS {...props} />
  );
