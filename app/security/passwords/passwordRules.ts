import { strings } from '../../core/i18n/strings';
import { replaceHyperlinksWithTheirText } from '../../core/values/texts';
import type { PasswordChangeAnswer, OwnPassword } from './passwordApi';

export interface TypedPasswords {
  readonly oldPassword: string;
  readonly newPassword: string;
  readonly newPasswordRepeat: string;
}

/** What keeps the passwords from being sent. White space counts, as it does in a password. */
export const findMistake = ({
  oldPassword,
  newPassword,
  newPasswordRepeat,
}: TypedPasswords): string | undefined => {
  if (oldPassword === '') {
    return strings.password_oldPasswordMissing;
  }
  if (newPassword === '') {
    return strings.password_newPasswordMissing;
  }
  if (newPasswordRepeat === '') {
    return strings.password_newPasswordConfirmMissing;
  }
  return newPassword === newPasswordRepeat ? undefined : strings.password_newPasswordsDoNotMatch;
};

export interface PasswordRefusal {
  readonly message: string;
  /** The service's sentence linked to somebody who helps. */
  readonly showContactUsButton?: boolean;
  readonly endsSession?: boolean;
}

const joinRules = (rules: readonly string[] = []): string =>
  rules.join('\n\n') || strings.password_newPasswordDoesNotMeetAllRules;

const withoutBrackets = (rule: string): string => rule.replace(/^\[\s*([^]*?)\s*\]$/, '$1');

/** The rules that the new password breaks, which may come with links and in brackets. */
export const extractPasswordRuleViolationMessages = ({
  passwordRuleViolationMessages: rules = [],
}: PasswordChangeAnswer): PasswordRefusal => {
  const texts = rules.map(replaceHyperlinksWithTheirText);
  return {
    message: joinRules(texts.map(withoutBrackets)),
    showContactUsButton: texts.some((text, index) => text !== rules[index]),
  };
};

/** Why the service did not change the password; undefined when it did. */
export const findRefusal = (
  answer: PasswordChangeAnswer,
  passwordType: OwnPassword,
): PasswordRefusal | undefined => {
  switch (answer.type) {
    case 'SUCCESS':
      return undefined;
    case 'LOCKED':
      return passwordType === 'ACCOUNT_PASSWORD'
        ? { message: strings.password_too_many_attempts_account, endsSession: true }
        : { message: strings.password_too_many_attempts_transaction };
    case 'INCORRECT_OLD_PASSWORD':
      return { message: strings.password_oldPasswordIncorrect };
    case 'NEW_PASSWORD_ILLEGAL':
      return { message: joinRules(answer.passwordRuleViolationMessages) };
    case 'ZB_IDP_UPDATE_PASSWORD':
      return extractPasswordRuleViolationMessages(answer);
    case undefined:
    default:
      return { message: strings.error_generic };
  }
};
