/*
 * Draws a card with a body and a row of buttons, each of which dispatches its own thunk. When a
 * thunk returns a promise, the card keeps it in state until it settles, and meanwhile disables the
 * buttons that are not views. The right to transact comes from the store and disables the same
 * buttons.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import type { AppThunk } from '../../core/store/types';
import { BULLET_POINT } from '../../core/values/texts';
import { Card } from '../../ui/rows/Card';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';
import { WholeWords } from '../../ui/theme/WholeWords';
import { TxButton } from './TxButton';

/**
 * The flex of bulletText gives the text the width left beside the bullet, so long text wraps there
 * and not under the bullet.
 */
const styles = StyleSheet.create({
  body: { padding: 16 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingBottom: 16,
    paddingHorizontal: 16,
  },
  text: { ...ovTypography('Body'), color: Colors.bodyTextVeryDark },
  bullet: { flexDirection: 'row', marginTop: 4 },
  bulletText: { flex: 1, marginLeft: 8 },
});

export interface TxCardButton {
  readonly testID: string;
  readonly label: string;
  /** Until what it promises is done, the card starts nothing else. */
  readonly start: AppThunk<Promise<void> | void>;
  /** Only shows something, so it is there too for who may not transact. */
  readonly isView?: boolean;
}

/** Something that the participant can do now. */
export interface TxCard {
  readonly key: string;
  readonly body: ReactNode;
  readonly buttons: readonly TxCardButton[];
}

type TxCardTextProps = {
  readonly text: ReactNode;
  readonly bullets?: readonly ReactNode[];
};

/**
 * The index will do as a key, since the bullets are drawn from props alone and hold no state of
 * their own.
 */
export const TxCardText = ({ text, bullets = [] }: TxCardTextProps) => (
  <View>
    <WholeWords style={styles.text}>{text}</WholeWords>
    {bullets.map((bullet, index) => (
      <View key={`bullet_${index}`} style={styles.bullet}>
        <Text style={styles.text}>{BULLET_POINT}</Text>
        <WholeWords style={[styles.text, styles.bulletText]}>{bullet}</WholeWords>
      </View>
    ))}
  </View>
);

/**
 * The key is left out of the props because React keeps it for itself and does not pass it on.
 */
export const AvailableTxCard = ({ body, buttons }: Omit<TxCard, 'key'>) => {
  const dispatch = useAppDispatch();
  const allowedToTransact = useAppSelector(state => state.auth.allowedToTransact);
  const [underWay, setUnderWay] = useState<Promise<void>>();

  // Dispatching a thunk returns what the thunk returns, so work is undefined for one that ends at
  // once, and nothing is disabled. For a promise, finally clears the state after a failure as well
  // as a success, so the buttons come back either way.
  const run = (start: TxCardButton['start']) => {
    const work = dispatch(start);
    if (work) {
      setUnderWay(work);
      void work.finally(() => setUnderWay(undefined));
    }
  };

  return (
    <Card>
      <View style={styles.body}>{body}</View>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map(({ testID, label, start, isView = false }) => (
            <TxButton
              key={testID}
              isDisabled={!isView && (!allowedToTransact || underWay !== undefined)}
              label={label}
              onPress={() => run(start)}
              testID={tID(testID)}
            />
          ))}
        </View>
      )}
    </Card>
  );
};
