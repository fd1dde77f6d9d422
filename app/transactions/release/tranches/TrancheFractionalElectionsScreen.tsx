/*
 * Fills a scrolling page with the fractional elections of the tranche workflow, read from the
 * store; without raw data the page stays empty.
 */
import { useAppSelector } from '../../../core/store/hooks';
import { OvOuterScrollView } from '../../../ui/pages/OvOuterScrollView';
import { trancheElection } from './trancheElection';
import { TrancheFractionalElections } from './TrancheFractionalElections';

export const TrancheFractionalElectionsScreen = () => {
  const rawData = useAppSelector(trancheElection.selectRawData);
  return (
    <OvOuterScrollView>
      {rawData && <TrancheFractionalElections rawData={rawData} />}
    </OvOuterScrollView>
  );
};
