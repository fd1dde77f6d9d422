import { strings } from '../../../core/i18n/strings';
import { formatString } from '../../../core/values/formatString';
import type { ReleaseElectionTranche } from './trancheElectionRules';

/** "40 shares • Grant Annual Award" */
export const trancheDescription = ({ quantity, grantLabel }: ReleaseElectionTranche): string =>
  formatString(
    strings.trancheReleaseElections_numberOfSharesWithGrantName,
    quantity || '0',
    grantLabel || '',
  );
