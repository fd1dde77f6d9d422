/*
 * Lays out what is known of a participant's account at a transfer agent as label and value rows.
 * The three inputs arrive separately and each may be absent, so the name, account and address rows
 * appear independently, and with nothing given the fragment is empty. The account row has two
 * sources: the reference's own number comes first, and the agent's fallback stands in only when
 * there is none.
 */
import { getDrsAccountFallbackTypeDescription } from '../../../core/i18n/codeTexts';
import { strings } from '../../../core/i18n/strings';
import { type Address, formatAddress } from '../../../core/values/formatAddress';
import type { Maybe } from '../../../core/values/valueTests';
import { OvKeyValueRow } from '../../../ui/rows/OvKeyValueRow';
import { maskAccountNumber } from '../../references/maskAccountNumber';
import type { DrsReference, DrsReferencePanelInfo } from '../deliveryRecords';

type DrsReferenceViewComponentProps = {
  readonly drsReference: Maybe<DrsReference>;
  readonly drsReferencePanelInfo: Maybe<DrsReferencePanelInfo>;
  readonly address: Maybe<Address>;
};

/** The account at the transfer agent, or what the agent knows the participant by. */
export const DrsReferenceViewComponent = ({
  drsReference,
  drsReferencePanelInfo: agent,
  address,
}: DrsReferenceViewComponentProps) => {
  // An empty number counts as none, like a missing reference, and leads to the fallback row. A
  // number found here goes through maskAccountNumber first, while the fallback text is shown as it
  // arrives.
  const accountNumber = drsReference?.drsAccountNumber;
  return (
    <>
      {agent && (
        <OvKeyValueRow
          leftText={strings.drsReference_transferAgentName}
          rightText={agent.transferAgentName ?? ''}
        />
      )}
      {accountNumber ? (
        <OvKeyValueRow
          leftText={strings.drsReference_drsAccountNumber}
          rightText={maskAccountNumber(accountNumber)}
        />
      ) : (
        agent && (
          <OvKeyValueRow
            leftText={getDrsAccountFallbackTypeDescription(agent.drsAccountFallbackType)}
            preferLabelWrap
            rightText={agent.formattedDrsAccountFallbackNumberMasked ?? ''}
          />
        )
      )}
      {address && (
        <OvKeyValueRow leftText={strings.drsReference_address} rightText={formatAddress(address)} />
      )}
    </>
  );
};
