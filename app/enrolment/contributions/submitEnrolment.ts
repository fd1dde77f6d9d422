import { strings } from '../../core/i18n/strings';
import type { ServerLink } from '../../core/net/participantApi';
import { loadAfter } from '../../core/store/loadAfter';
import type { RequestReducer } from '../../core/store/requestReducer';
import { reasonOf, RefusedChange, submitChange } from '../../core/store/submitChange';
import type { AppThunk } from '../../core/store/types';
import { loadUnseen } from '../../core/store/unseenLoads';
import { Alert } from '../../ui/messages/Alert';
import { hasLink } from '../enrolmentTasks';
import { sendEnrolment } from './enrolmentApi';

interface Offer {
  readonly links?: readonly ServerLink[];
}

/**
 * Sends how the participant wants to take part, and gives what to tell them when it was not taken. Who
 * came too late goes on, after what the service itself has to say: the next step shows how they take part
 * by now.
 */
export const submitEnrolment =
  (
    slice: RequestReducer<boolean>,
    { links }: Offer,
    rel: string,
    body: object,
    loadOfferAgain: AppThunk<Promise<Offer | undefined>>,
  ): AppThunk<Promise<string | undefined>> =>
  async dispatch => {
    const refusal = await dispatch(
      submitChange<string | undefined>({
        slice,
        send: async launchData => {
          const reason = await sendEnrolment(launchData, links, rel, body);
          if (reason) {
            throw new RefusedChange(reason);
          }
          return undefined;
        },
        loadAfterwards: loadAfter('ENROLMENT'),
        onFailure: reasonOf,
      }),
    );
    const offer = refusal && (await loadUnseen(() => dispatch(loadOfferAgain)));
    if (!offer || hasLink(offer.links, rel)) {
      return refusal;
    }
    if (refusal !== strings.error_generic) {
      Alert.alert(strings.general_error, refusal);
    }
    return undefined;
  };
