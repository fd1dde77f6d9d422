/*
 * Shows the HTML of a direction form in a ServicePage, given either directly or within a
 * workflow's raw data.
 */
import type { Maybe } from '../../../core/values/valueTests';
import { ServicePage } from '../../../ui/html/ServicePage';
import type { WithDirectionForm } from '../directionFormCall';

type TxDirectionFormComponentProps = { readonly directionFormHtml: Maybe<string> };

export const TxDirectionFormComponent = ({ directionFormHtml }: TxDirectionFormComponentProps) => (
  <ServicePage html={directionFormHtml ?? ''} testID="transactionDirectionFormHtml" />
);

/**
 * As long as the call has no payload, the HTML is undefined and the page receives an empty string.
 */
export const DirectionFormPage = ({ rawData }: { readonly rawData: WithDirectionForm }) => (
  <TxDirectionFormComponent
    directionFormHtml={rawData.rpcDirectionForm.payload?.directionFormHtml}
  />
);
