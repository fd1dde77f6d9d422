/*
 * Loads the participant's profile when the page opens and shows it under the header. Opening uses
 * a stored profile if there is one, while pulling to refresh asks the service again.
 */
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { RecordPage } from '../../ui/pages/RecordPage';
import { getParticipantProfile, getParticipantProfileIfNeeded } from './profileActions';
import { ProfileEmailSettings } from './ProfileEmailSettings';
import { ProfileHeader } from './ProfileHeader';

export const ProfileScreen = () => {
  const dispatch = useAppDispatch();
  // What is left in load, such as isRefreshing, is passed on to RecordPage unchanged.
  const { profile, error, ...load } = useAppSelector(state => state.profile);

  useEffect(() => {
    void dispatch(getParticipantProfileIfNeeded());
  }, [dispatch]);

  // A failure counts as an error only while there is no profile. After a failed refresh the
  // earlier one stays on the page.
  return (
    <RecordPage
      onRefresh={() => void dispatch(getParticipantProfile())}
      record={{ ...load, data: profile, error: error && !profile }}
    >
      {({ data }, refreshControl) => (
        <OvOuterScrollView refreshControl={refreshControl}>
          <ProfileHeader />
          <ProfileEmailSettings
            emailAddress={data?.emailAddress}
            emailLanguage={data?.emailLanguagePreference}
          />
        </OvOuterScrollView>
      )}
    </RecordPage>
  );
};
