/*
 * Lists the future vests and starts the workflow that changes how they are released. The screen
 * has two modes, told apart by isSelecting in the store: first the vests are only shown, then they
 * carry checkboxes. The footer button leads from the first mode to the second, and from there to
 * the screen of the steps. That screen works on the same trancheElection state, so the selection
 * travels through the store and not through route parameters.
 */
import { FlatList, Image, StyleSheet, Text, View } from 'react-native';

import { blankAfterSentence } from '../../../core/i18n/joining';
import { strings } from '../../../core/i18n/strings';
import { pushScreen, type ScreenProps } from '../../../core/navigation/navigation';
import {
  SCREEN_TRANCHE_FRACTIONAL_ELECTIONS,
  SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY,
  type SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS,
} from '../../../core/navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import selectAllIcon from '../../../images/icon/select-all.png';
import { PrimaryButton } from '../../../ui/buttons/buttonVariants';
import { Pressable } from '../../../ui/buttons/touchables';
import { Alert } from '../../../ui/messages/Alert';
import { useWayOut } from '../../../ui/navigation/useWayOut';
import { guardedRow } from '../../../ui/pages/DrawingGuard';
import { Footer } from '../../../ui/pages/Footer';
import { useLookInDoubt } from '../../../ui/pages/useLookInDoubt';
import { Colors } from '../../../ui/theme/colors';
import { CommonStyles } from '../../../ui/theme/styles';
import { ovTypography } from '../../../ui/theme/typography';
import { startTxWorkflow } from '../../framework/startTxWorkflow';
import { useWorkflowRun } from '../../framework/useWorkflow';
import { selectTransactableSummary } from '../../launcher/transactableSlice';
import { ClosingLink, HeadParagraph } from './HeadWithNote';
import { loadElectionsAgain, trancheElection } from './trancheElection';
import {
  areAllSelected,
  getPermittedReleaseMethods,
  getSelectedTranches,
  SELL_FOR_TXS,
  type TrancheElectionRecord,
} from './trancheElectionRules';
import { trancheElectionSlice } from './trancheElectionSlice';
import { TrancheTimelineCell } from './TrancheTimelineCell';

/**
 * Declaration merging adds the two routes to the shared interface. Neither takes parameters, which
 * is why an empty object is passed when they are opened.
 */
declare module '../../../core/navigation/routeProps' {
  interface RouteProps {
    readonly [SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY]: Readonly<Record<string, never>>;
    readonly [SCREEN_TRANCHE_FRACTIONAL_ELECTIONS]: Readonly<Record<string, never>>;
  }
}

const { set } = trancheElectionSlice;

const styles = StyleSheet.create({
  toggleAll: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 16,
  },
  toggleAllIcon: { height: 16, tintColor: Colors.hyperlinkColor, width: 16 },
  toggleAllText: { ...ovTypography('Body'), color: Colors.hyperlinkColor },
});

/**
 * Stands above the vests and scrolls with them. Its text follows the mode, and the link to select
 * or unselect all exists only while selecting.
 */
const ListHead = ({ rawData }: { readonly rawData: TrancheElectionRecord }) => {
  const dispatch = useAppDispatch();
  const { elections, isSelecting, tranches } = rawData;
  // The press sends the opposite of this answer. With two of five vests selected it is false, so
  // the press selects all five; only a full selection is cleared.
  const isEveryOneSelected = areAllSelected(rawData);
  // Two things must hold: the plan settles fractions by election, and at least one vest has
  // SELL_FOR_TXS elected. It looks at all vests, selected or not.
  const leavesFractions =
    elections.fractionalSettlementElectionEnabled &&
    tranches.some(({ electedReleaseMethodCode }) => electedReleaseMethodCode === SELL_FOR_TXS);

  return (
    <View>
      <HeadParagraph>
        {isSelecting
          ? strings.trancheReleaseElections_selectOneOrMoreVests
          : strings.trancheReleaseElections_futureVestsReleaseMethods}
        {leavesFractions && (
          <>
            {blankAfterSentence()}
            {strings.trancheReleaseElections_fractionalSettlementElection}
            {blankAfterSentence()}
            <ClosingLink
              onPress={() =>
                pushScreen(
                  SCREEN_TRANCHE_FRACTIONAL_ELECTIONS,
                  {},
                  strings.trancheReleaseElections_fractionalSettlementElectionScreenTitle,
                )
              }
              text={strings.trancheReleaseElections_fractionalSettlementElectionScreenLink}
            />
          </>
        )}
      </HeadParagraph>
      {isSelecting && (
        <Pressable
          accessibilityRole="button"
          onPress={() => dispatch(set('SELECT_ALL_TRANCHES', !isEveryOneSelected))}
          style={styles.toggleAll}
        >
          <Image source={selectAllIcon} style={styles.toggleAllIcon} />
          <Text style={styles.toggleAllText}>
            {isEveryOneSelected
              ? strings.trancheReleaseElections_unselectAll
              : strings.trancheReleaseElections_selectAll}
          </Text>
        </Pressable>
      )}
    </View>
  );
};

/** The future vests and how each is released; some of them can be selected for another way. */
export const TrancheReleaseElectionViewEditScreen = ({
  navigation,
}: ScreenProps<typeof SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS>) => {
  const dispatch = useAppDispatch();
  const summary = useAppSelector(selectTransactableSummary);
  // The workflow is run with the tranche elections of the summary, or with an empty object as long
  // as the summary has none.
  useWorkflowRun(trancheElection, summary?.payload?.trancheLevelBsotElections ?? {});
  // The void operator drops what dispatch returns, so the callback gives nothing back.
  useLookInDoubt(() => void dispatch(loadElectionsAgain(navigation)));
  const rawData = useAppSelector(trancheElection.selectRawData);
  const allowedToTransact = useAppSelector(state => state.auth.allowedToTransact);
  // Past its first page, the screen of the steps decides.
  const isAtBeginning = rawData?.currentStep === 'STEP_RELEASE_METHOD_CHOOSE';
  // Leaving is questioned only on the first page, for a user who may transact, and while the
  // election is not perhaps done already. Missing raw data make isAtBeginning false, which ends in
  // OPEN.
  const asks = isAtBeginning && allowedToTransact && !rawData.isPerhapsDone;
  useWayOut(navigation, asks ? 'ASK' : 'OPEN');
  // This return has to stay below the hooks above, since React needs the same hooks in the same
  // order on every render.
  if (!rawData) {
    return null;
  }

  const { isSelecting, tranches } = rawData;
  const selected = getSelectedTranches(rawData);
  // One button serves both modes. The first press only turns on selecting; a later one opens the
  // steps, provided that the selected vests share a release method. Otherwise an alert explains it
  // and the selection stays, so that it can be adjusted.
  const goOn = () => {
    // An empty selection does not get past this point while selecting, because the button is
    // disabled then.
    if (!isSelecting) {
      dispatch(set('SET_SELECTING', true));
    } else if (getPermittedReleaseMethods(selected).length === 0) {
      Alert.alert('', strings.trancheReleaseElections_noCommonReleaseMethodsError);
    } else {
      dispatch(
        startTxWorkflow(
          SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY,
          strings.trancheReleaseElections_txFullWorkflowTitle,
          {},
        ),
      );
    }
  };

  // A vest counts as next if it has the date of the first one, so several vests on that date are
  // all marked; this relies on the list beginning with the earliest date. Passing onSelect only
  // while selecting is what switches the cells to checkboxes. A user who may not transact still
  // sees the list, but the button is disabled.
  return (
    <View style={CommonStyles.outsideContainer}>
      <FlatList
        data={tranches}
        keyExtractor={({ trancheId }) => trancheId}
        ListHeaderComponent={<ListHead rawData={rawData} />}
        renderItem={guardedRow(({ item, index }) => (
          <TrancheTimelineCell
            isFirst={index === 0}
            isNext={item.vestLocalDate === tranches[0]?.vestLocalDate}
            onSelect={
              isSelecting
                ? isSelected => dispatch(set('SELECT_TRANCHE', item, isSelected))
                : undefined
            }
            tranche={item}
          />
        ))}
        style={CommonStyles.flexContainer}
      />
      <Footer>
        <PrimaryButton
          isDisabled={!allowedToTransact || (isSelecting && selected.length === 0)}
          onPress={goOn}
          text={
            isSelecting
              ? strings.trancheReleaseElections_changeReleaseMethod
              : strings.trancheReleaseElections_selectVests
          }
        />
      </Footer>
    </View>
  );
};
