/*
 * Talks to the service about one flexible election: it loads the election, asks what a choice
 * makes of each award, and submits the choice. Loading is a GET that also tidies the answer, so
 * the rest of the code can count on a setting and at least one award. The other two calls are
 * POSTs with the same choice as their body. Awards are kept whole all the way, since they are sent
 * back with only the chosen percentage replaced. Nothing is stored here; the caller hands in the
 * launch data and the choice.
 */
import {
  HTTP_METHOD_POST,
  pathSegment,
  restParticipantRequest,
} from '../../core/net/participantApi';
import { jwtGet, parseJson, readRecord, withoutNulls } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';
import type { QuarrowMoney } from '../../core/values/money';
import { keyExists, type Maybe } from '../../core/values/valueTests';

/** A kind of award among which the coming grant is divided; it goes back with all that came with it. */
export interface AllowedAward {
  readonly awardTypeId: number;
  readonly awardName: string;
  readonly percentageSelected?: Maybe<number>;
  /**
   * A limit that is null or missing does not restrict: rangeOf then takes 0 as the least and 100
   * as the most.
   */
  readonly minimumValue?: Maybe<number>;
  readonly maximumValue?: Maybe<number>;
  /** What is counted, as in "150 options". */
  readonly unitLabel?: Maybe<string>;
}

export interface PastElection {
  readonly selectedDate: string;
  readonly pastElectionAwards?: readonly {
    readonly awardName: string;
    readonly awardPercentageSelected?: number;
  }[];
}

export interface FlexibleGrantElection {
  readonly employeePreGrantId: number;
  readonly setting: {
    readonly grantElectionName: string;
    /** Below the service's address: a page to model the awards. */
    readonly urlLink?: Maybe<string>;
    /**
     * Null, missing and 0 all count as steps of 1 in incrementOf, which also keeps the remainder
     * check from dividing by 0.
     */
    readonly sliderIncrement?: Maybe<number>;
    readonly preamble?: Maybe<string>;
    readonly disclaimer?: Maybe<string>;
    /** Until then the choice can be changed. */
    readonly expiresOn: string;
  };
  readonly flexibleEquityMix: {
    readonly allowedAwards: readonly AllowedAward[];
    /**
     * Handed on to the quantity request just as it came, so no form is assumed for it; it may be
     * text such as '600'.
     */
    readonly totalUnits: unknown;
    readonly incentiveAwardAmount?: Maybe<QuarrowMoney>;
    readonly pastElections?: readonly PastElection[];
  };
}

export interface ElectedAward {
  readonly awardTypeId: number;
  readonly quantity?: number;
}

/**
 * The slashes at both ends matter: the id or 'quantity' is put straight behind it, and loading
 * puts 'rest/participant' straight before it.
 */
const PATH = '/v2/grant-election/flexible/';

/** The awards as they came: what is not shown of them goes back to the service, too. */
export const getFlexibleGrantElection = async (
  launchData: OvPtpLaunchData,
  employeePreGrantId: number,
): Promise<FlexibleGrantElection> => {
  const path = `rest/participant${PATH}${pathSegment(employeePreGrantId)}`;
  const { json } = await parseJson<{
    /**
     * The service may leave the setting out, although FlexibleGrantElection demands one; the check
     * below closes that gap.
     */
    readonly data: Omit<FlexibleGrantElection, 'setting'> & {
      readonly setting?: Maybe<FlexibleGrantElection['setting']>;
    };
  }>(await jwtGet(launchData, path));
  const { setting, flexibleEquityMix, ...election } = json.data;
  // Filtered before the length is checked, so a list whose entries all drop out counts as empty.
  const allowedAwards = flexibleEquityMix.allowedAwards.filter(keyExists);
  // Throwing makes the load fail as a whole, so no page has to deal with an election that offers
  // nothing.
  if (!setting || allowedAwards.length === 0) {
    throw new Error('There is no award to choose');
  }
  const pastElections = withoutNulls<readonly PastElection[]>(
    flexibleEquityMix.pastElections ?? [],
  );
  // The tidied lists stand after the spread, so they replace the raw ones of the same name.
  return {
    ...election,
    setting,
    flexibleEquityMix: { ...flexibleEquityMix, allowedAwards, pastElections },
  };
};

interface Choice {
  readonly employeePreGrantId: number;
  readonly allowedAwards: readonly AllowedAward[];
}

/** A choice with what it makes of each award. */
export interface ReviewedChoice {
  /**
   * The very choice that was asked about, kept so that the submission can send it unchanged.
   */
  readonly choice: Choice;
  readonly electedAwards: readonly ElectedAward[];
}

export const getFlexibleGrantElectionQuantity = async (
  launchData: OvPtpLaunchData,
  choice: Choice,
  totalUnits: unknown,
): Promise<ReviewedChoice> => {
  const link = { type: HTTP_METHOD_POST, uri: `${PATH}quantity` };
  // The total is added to this one body only. It is not part of the returned choice and so does
  // not go along with the submission.
  const response = await restParticipantRequest(launchData, link, { ...choice, totalUnits });
  const { data } = await readRecord<{
    readonly data: { readonly electedAwards?: readonly ElectedAward[] };
  }>(response);
  return { choice, electedAwards: data.electedAwards ?? [] };
};

export const submitFlexibleGrantElection = async (
  launchData: OvPtpLaunchData,
  choice: Choice,
): Promise<void> => {
  // The answer is not read: the choice counts as submitted when the request does not throw.
  await restParticipantRequest(launchData, { type: HTTP_METHOD_POST, uri: PATH }, choice);
};
