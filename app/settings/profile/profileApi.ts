/*
 * Reads the participant's profile with one `getRecord` call; each field is optional, so a reader
 * must cope with a missing `data`.
 */
import { getRecord } from '../../core/net/requests';
import type { OvPtpLaunchData } from '../../core/session/launchData';

export interface ParticipantProfile {
  readonly data?: {
    readonly emailAddress?: string;
    /** As "de-CH". */
    readonly emailLanguagePreference?: string;
  };
}

export const getParticipantProfile = (launchData: OvPtpLaunchData): Promise<ParticipantProfile> =>
  getRecord(launchData, 'rest/participant/v2/profile');
