import type { Maybe } from '../../../core/values/valueTests';
import { ServicePage } from '../../../ui/html/ServicePage';

type TxDirectionFormComponentProps = { readonly directionFormHtml: Maybe<string> };

export const TxDirectionFormComponent = ({ directionFormHtml }: TxDirectionFormComponentProps) => (
  <ServicePage html={directionFormHtml ?? ''} testID="transactionDirectionFormHtml" />
);
