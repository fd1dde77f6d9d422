import type { ReactNode } from 'react';
import { View } from 'react-native';

import { OvOuterScrollView } from './OvOuterScrollView';
import { CommonStyles } from '../theme/styles';
import { Stepper, type StepperProps } from './Stepper';

type OvOuterMultiStepViewProps = StepperProps & {
  readonly children: ReactNode;
  /** False for a page that scrolls by itself. */
  readonly isScrollable?: boolean;
  /** Stays in view between the page and the bar. */
  readonly footer?: ReactNode;
};

/** A page of several, above the bar that leads back and on. */
export const OvOuterMultiStepView = ({
  children,
  isScrollable = true,
  footer,
  ...stepper
}: OvOuterMultiStepViewProps) => {
  const belowPage = (
    <>
      {footer}
      <Stepper {...stepper} />
    </>
  );
  return isScrollable ? (
    <OvOuterScrollView footer={belowPage}>{children}</OvOuterScrollView>
  ) : (
    <View style={CommonStyles.outsideContainer}>
      <View style={CommonStyles.flexContainer}>{children}</View>
      {belowPage}
    </View>
  );
};
