import type { ServerLink } from '../../core/net/participantApi';
import { loadAfter } from '../../core/store/loadAfter';
import type { RequestReducer } from '../../core/store/requestReducer';
import { reasonOf, RefusedChange, submitChange } from '../../core/store/submitChange';
import { sendEnrolment } from './enrolmentApi';

/** Sends how the participant wants to take part, and gives what to tell them when it was not taken. */
export const submitEnrolment = (
  slice: RequestReducer<boolean>,
  links: readonly ServerLink[] | undefined,
  rel: string,
  body: object,
) =>
  submitChange<string | undefined>({
    slice,
    send: async launchData => {
      const refusal = await sendEnrolment(launchData, links, rel, body);
      if (refusal) {
        throw new RefusedChange(refusal);
      }
      return undefined;
    },
    loadAfterwards: loadAfter('ENROLMENT'),
    onFailure: reasonOf,
  });
