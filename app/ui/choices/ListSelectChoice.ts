import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type ListSelectChoice = {
  readonly key: string;
  readonly label?: string;
  readonly details?: string;
  readonly detailsIsHtml?: boolean;
  /** Drawn below the details. */
  readonly detailsElement?: ReactElement | null;
  readonly errorText?: string;
  readonly isDisabled?: boolean;
};

/** The lists never hold the choice: what is marked is what the owner passes. */
export type ListSelectProps = {
  readonly choices: readonly ListSelectChoice[];
  readonly selectedKey?: string | null;
  readonly onChange?: (key: string) => void;
  readonly onlyShowDetailsOnSelect?: boolean;
  readonly errorTextStyle?: StyleProp<TextStyle>;
};
