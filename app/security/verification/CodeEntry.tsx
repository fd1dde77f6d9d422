import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { strings } from '../../core/i18n/strings';
import errorIcon from '../../images/icon/error.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { ErrorMessageWithIcon } from '../../ui/messages/ErrorMessageWithIcon';
import { PinTextInput } from '../../ui/inputs/PinTextInput';
import { tID } from '../../ui/theme/testIds';
import { getInlineErrorText } from './otpCodeIssues';
import type { useCodeEntry } from './useCodeEntry';

type CodeEntryProps = Pick<ComponentProps<typeof PinTextInput>, 'maxLength' | 'placeholder'> & {
  readonly entry: ReturnType<typeof useCodeEntry>;
  /** What the field is called for a screen reader. */
  readonly label: string;
  readonly testIDPrefix: string;
  readonly errorText?: string;
  readonly isDisabled?: boolean;
  /** Between the field and its button. */
  readonly children?: ReactNode;
};

/** The field of a code with what is wrong about it, and the button that sends it. */
export const CodeEntry = ({
  entry: { field, issues, isVerifying, changeCode, verify },
  label,
  testIDPrefix,
  errorText = getInlineErrorText(issues),
  isDisabled,
  // As good as unlimited: a code that is too long is told to be, not cut.
  maxLength = 99999,
  placeholder = '',
  children,
}: CodeEntryProps) => (
  <>
    <View>
      <PinTextInput
        accessibilityLabel={label}
        autoComplete="one-time-code"
        error={issues.length > 0}
        highlightOnFocus
        maxLength={maxLength}
        onTextChange={changeCode}
        placeholder={placeholder}
        ref={field}
        startUnfocused
        testID={`${testIDPrefix}PinTextInput`}
      />
      {issues.length > 0 && <ErrorMessageWithIcon imageSource={errorIcon} message={errorText} />}
    </View>
    {children}
    <PrimaryButton
      isDisabled={isDisabled}
      onPress={() => void verify()}
      showSpinner={isVerifying}
      testID={tID(`${testIDPrefix}VerifyButton`)}
      text={strings.totp_verifyCode}
    />
  </>
);
