import type { Maybe } from '../../core/values/valueTests';
import { ServicePage } from '../../ui/html/ServicePage';

type SayeApplicationPageProps = {
  readonly applicationHtml: Maybe<string>;
  readonly testID: string;
};

/** An application for a savings contract, as the service has received it. */
export const SayeApplicationPage = ({ applicationHtml, testID }: SayeApplicationPageProps) => (
  <ServicePage
    html={applicationHtml ?? ''}
    testID={testID}
    userStyles=".ov-datatable {border-width: 0px}"
  />
);
