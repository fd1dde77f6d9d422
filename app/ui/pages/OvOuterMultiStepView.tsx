import type { ReactNode } from 'react';
import { View } from 'react-native';

import { OvOuterScrollView } from './OvOuterScrollView';
import { CommonStyles } from '../theme/styles';
import { Stepper, type StepperProps } from './Stepper';

type OvOuterMultiStepViewProps = StepperProps & {
  readonly children: ReactNode;
  /** False for a page that scrolls by itself. */
  readonly isScrollable?: boolean;
};

/** A page of several, above the bar that leads back and on. */
export const OvOuterMultiStepView = ({
  children,
  isScrollable = true,
  ...stepper
}: OvOuterMultiStepViewProps) =>
  isScrollable ? (
    <OvOuterScrollView footer={<Stepper {...stepper} />}>{children}</OvOuterScrollView>
  ) : (
    <View style={CommonStyles.outsideContainer}>
      <View style={CommonStyles.flexContainer}>{children}</View>
      <Stepper {...stepper} />
    </View>
  );
