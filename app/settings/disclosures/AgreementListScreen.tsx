import type { BrandURLKey } from '../../core/brand/brandConfiguration';
import { GENERAL_CONDITIONS, getBrandURL, PRIVACY_AND_SECURITY } from '../../core/brand/brandLinks';
import { appUsesFeature, DOCUMENTS_SECTION } from '../../core/brand/featureFlags';
import {
  convertDialectToLanguageCodeCompatibleWithExternalLink,
  strings,
} from '../../core/i18n/strings';
import { pushScreen } from '../../core/navigation/navigation';
import { SCREEN_EXCHANGE_AGREEMENT } from '../../core/navigation/routeNames';
import { selectLaunchData } from '../../core/session/launchSlice';
import { useAppSelector } from '../../core/store/hooks';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { OvDisclosureRow } from '../../ui/rows/OvDisclosureRow';
import {
  type ExchangeAgreementCode,
  selectSettingsOverview,
  type SettingsOverview,
} from '../settingsSlice';
import { LegalTextRow } from './LegalTextRow';

const inLanguage = (key: BrandURLKey, dialect: string): string => {
  const url = getBrandURL(key);
  const language = convertDialectToLanguageCodeCompatibleWithExternalLink(dialect);
  return url && `${url}?requested_lang=${language}`;
};

/** An edition with account documents has them there. */
const exchangeAgreements = (overview: SettingsOverview = {}) => {
  const agreements: readonly (readonly [ExchangeAgreementCode, string, boolean | undefined])[] = [
    ['EXCHANGE_NYSE', strings.settingsOverview_nyseAgreement, overview.hasExchangeAgreementNyse],
    [
      'EXCHANGE_NASDAQ',
      strings.settingsOverview_nasdaqAgreement,
      overview.hasExchangeAgreementNasdaq,
    ],
    ['EXCHANGE_CEG', strings.settingsOverview_cegAgreement, overview.hasExchangeAgreementCeg],
  ];
  return appUsesFeature(DOCUMENTS_SECTION) ? [] : agreements.filter(([, , applies]) => applies);
};

export const AgreementListScreen = () => {
  const overview = useAppSelector(selectSettingsOverview);
  const dialect = useAppSelector(selectLaunchData)?.loginResult.supportedDialect ?? '';

  return (
    <OvOuterScrollView>
      <LegalTextRow
        label={strings.settingsScreen_generalConditions}
        url={inLanguage(GENERAL_CONDITIONS, dialect)}
      />
      <LegalTextRow
        label={strings.settingsOverview_privacyPolicy}
        url={inLanguage(PRIVACY_AND_SECURITY, dialect)}
      />
      {exchangeAgreements(overview).map(([agreementCode, label]) => (
        <OvDisclosureRow
          key={agreementCode}
          leftText={label}
          onPress={() => pushScreen(SCREEN_EXCHANGE_AGREEMENT, { agreementCode })}
        />
      ))}
    </OvOuterScrollView>
  );
};
