import { getZalbrookURLs } from '../../core/brand/brandLinks';
import { strings } from '../../core/i18n/strings';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { LegalTextRow } from './LegalTextRow';

/** The legal texts of the maker, for its own participants. */
export const ZBAgreementListScreen = () => {
  const pages = getZalbrookURLs();
  const texts = [
    [strings.zb_plenford_connect_website_terms_conditions, pages?.ZBPSWebsiteTermsAndConditions],
    [strings.zb_plenford_connect_mobile_terms_conditions, pages?.ZBPSMobileTermsAndConditions],
    [strings.zb_plenford_privacy_policy, pages?.privacyNotice],
    [strings.zb_us_privacy_policy_and_notice, pages?.usPrivacyPolicyAndNotice],
    [strings.zb_privacy_pledge, pages?.privacyPledge],
    [strings.zb_online_fraud, pages?.onlineFraud],
    [strings.zb_business_continuity, pages?.businessContinuity],
  ] as const;

  return (
    <OvOuterScrollView>
      {texts.map(([label, page]) => (
        <LegalTextRow key={label} label={label} url={page?.url ?? ''} />
      ))}
    </OvOuterScrollView>
  );
};
