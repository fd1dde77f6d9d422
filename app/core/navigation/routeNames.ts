/** The name of every route; the in-app analytics report them too. */

// The first route of a session
export const LOGIN_REQUIREMENT_MFA = 'loginRequirementMfa';
/**
 * Without a type annotation the constant keeps its literal type, and RouteName is the union of
 * these literals. A single constant declared as string would widen the whole union to string, and
 * a mistyped name would then pass the compiler.
 */
export const SCREEN_LINKED_ACCOUNT_SUMMARY = 'linkedAccountSummaryScreen';
/**
 * RouteName takes in every export of this module, so a string constant put here for another
 * purpose would be accepted by pushScreen as a route.
 */
export const LOGIN_REQUIREMENT_TAX_CERTIFICATION = 'loginRequirementTaxCertification';
/**
 * Navigators match the string, not the constant's name. Changing the string leaves code that
 * imports the constant intact, but also changes the event that pushScreen reports.
 */
export const SCREEN_DEVICE_REGISTRATION = 'idpDeviceRegistrationScreen';
export const LOGIN_REQUIREMENT_EXCHANGE_AGREEMEMENTS = 'loginRequirementExchangeAgreements';
/**
 * In the navigation test this is the sole route of the outermost stack, which therefore cannot go
 * back. That is how dismissModal tells a plain page of the main stack from a modal, and closes the
 * page alone.
 */
export const MAIN_STACK = 'mainStack';

// The main stack: the tab bar and what opens over it
export const MAIN_ROUTE = 'main';
/**
 * The route of a whole stack; in the navigation test it holds the message list. Calling
 * dismissModal from a screen inside closes this one route, and with it whatever was opened within.
 */
export const SCREEN_MESSAGES_MODAL = 'messagesModal';
export const SCREEN_BIOMETRIC_TEASER_PROMPT = 'biometricTeaserPrompt';
export const PUSH_NOTIFICATIONS_TEASER = 'pushNotificationsTeaser';
export const SCREEN_ZB_PIN_SETUP = 'zbPinSetup';
/**
 * A name in this list opens nothing by itself. A navigator has to list it among its routes as
 * well, with the screen that belongs to it, or no navigator handles the request.
 */
export const SCREEN_GRANT_AGREEMENT_MODAL = 'grantAgreementModalScreen';
export const SCREEN_FLEXIBLE_GRANT_ELECTION_MODAL = 'flexibleGrantElectionModalScreen';
export const SCREEN_PAYMENT_INSTRUCTION_SET_DEFAULT = 'paymentInstructionSetDefault';
export const SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_MODAL = 'formSchemaDrivenWorkflowModal';
export const SCREEN_PTPM_ENROLMENT_MODAL = 'ptpmEnrolmentModal';
/**
 * Differs from 'us423StartEnrolmentScreen' just in its ending, and that keeps two routes apart:
 * RouteProps looks up props by this string, and a push looks for an existing entry by it.
 */
export const SCREEN_US423_ENROLMENT_MODAL = 'us423StartEnrolmentModal';
export const SCREEN_US423_CHANGE_CONTRIBUTION_MODAL = 'us423ChangeContributionModal';

// Dashboard tab
export const SCREEN_DASHBOARD = 'dashboard';

// Portfolio tab
export const SCREEN_PORTFOLIO_SUMMARY = 'portfolioSummary';
/**
 * Needs a name of its own beside 'portfolioSummary'. Pushed from there it adds a second entry,
 * whereas under a shared name pushScreen would stay on the entry it finds and merely change its
 * props.
 */
export const SCREEN_PORTFOLIO_SUMMARY_SUB = 'portfolioSummarySub';
export const SCREEN_PORTFOLIO_GRANT_EXPIRED_LIST = 'portfolioGrantExpiredList';
/**
 * When a stack already holds this route, pushScreen gives that entry new props. To have two of
 * them above each other, with a way back from one to the other, use pushScreenAllowingSameRoute.
 */
export const SCREEN_PORTFOLIO_GRANT_DETAIL = 'portfolioGrantDetail';
/**
 * Sharing its beginning with 'portfolioGrantDetail' means nothing to the navigators: names are
 * compared whole, so a push of this route does not return to the shorter one.
 */
export const SCREEN_PORTFOLIO_GRANT_DETAIL_FUTURE_ACTIVITY = 'portfolioGrantDetailFutureActivity';
export const SCREEN_PORTFOLIO_GRANT_DETAIL_PAST_ACTIVITY = 'portfolioGrantDetailPastActivity';
export const SCREEN_PORTFOLIO_STOCK_CERTIFICATE_CANCELLED_LIST =
  'portfolioStockCertificateCancelledList';
export const SCREEN_PORTFOLIO_STOCK_CERTIFICATE_DETAIL = 'portfolioStockCertificateDetail';
export const SCREEN_PORTFOLIO_STOCK_CERTIFICATE_LEGEND = 'portfolioStockCertificateLegend';
export const SCREEN_PORTFOLIO_RETAIL_ACCOUNT_DETAILS = 'portfolioRetailAccountDetailsScreen';
export const SCREEN_SAYE_CONTRACT = 'sayeContract';
export const SCREEN_SAYE_CONTRACT_EMPLOYEE_FILE = 'sayeContractEmployeeFile';
export const SCREEN_SAYE_CONTRACT_EVENTS = 'sayeContractEvents';
export const SCREEN_SAYE_CONTRACT_APPLICATION = 'sayeContractApplication';
/**
 * The group headings here have no effect on the program. A request goes to the navigator in view
 * first and then outwards, so the place where a route opens depends on which navigators list its
 * name.
 */
export const SCREEN_TX_HISTORY_DETAIL_SOT = 'txHistoryDetailSot';
export const SCREEN_PORTFOLIO_OFFERING_DETAILS = 'portfolioOfferingScreen';

// Transactions tab
export const SCREEN_TX_HISTORY_LIST = 'txHistoryList';
export const SCREEN_TX_HISTORY_DETAIL_BSOT_ELECTION = 'txHistoryDetailBsotElection';
export const SCREEN_TX_HISTORY_DETAIL_SOT_GRANT_LIST = 'txHistoryDetailSotGrantList';
export const SCREEN_TX_HISTORY_DETAIL_SOT_DISQUALIFYING_DISPOSITION_LIST =
  'txHistoryDetailSotDisqualifyingDispositionList';
/**
 * Names are compared letter for letter, so the capital at the start is part of this one.
 */
export const SCREEN_TX_HISTORY_DETAIL_WITHDRAWAL = 'TxHistoryDetailWithdrawal';
export const SCREEN_TX_HISTORY_DETAIL_OFFERING_RELEASE = 'TxHistoryDetailOfferingRelease';
export const SCREEN_TX_HISTORY_DETAIL_DELIVERY_INSTRUCTIONS = 'txHistoryDetailDeliveryInstructions';
export const SCREEN_TX_HISTORY_DETAIL_ORDER = 'txHistoryDetailOrder';
export const SCREEN_TX_HISTORY_DETAIL_DISCLAIMER = 'txHistoryDetailDisclaimer';
export const SCREEN_TX_HISTORY_DETAIL_DIRECTION_FORM = 'txHistoryDetailDirectionForm';
export const SCREEN_SAYE_CONTRACT_INVITATION = 'sayeContracInvitation';

// Settings tab
export const SCREEN_SETTINGS_OVERVIEW = 'settingsOverview';
/**
 * While RouteProps has no entry for a name, PropsOf demands an object without keys, so a push
 * passes {}. Once a feature declares an entry, the compiler asks every typed push for exactly
 * those props.
 */
export const SCREEN_PORTFOLIO_SELECT_DISPLAY_CURRENCY = 'portfolioSelectDisplayCurrency';
export const SCREEN_TAX_CERTIFICATION_SETTINGS = 'taxCertificationSettings';
export const SCREEN_GENERAL_DISCLOSURE_LIST = 'generalDisclosureList';
export const SCREEN_ZB_GENERAL_DISCLOSURE_LIST = 'zbGeneralDisclosureList';
export const SCREEN_PUSH_NOTIFICATIONS_SETTINGS = 'pushNotificationsSettings';
export const SCREEN_EXCHANGE_AGREEMENT = 'exchangeAgreement';
export const SCREEN_CONTACT_US = 'contactUs';
export const SCREEN_CHANGE_OWN_PASSWORD = 'changeOwnPassword';
export const SCREEN_CHANGE_OWN_TX_PASSWORD = 'changeOwnTxPassword';
/**
 * The navigation test lists this in a tab's own stack. Pushed while that tab is in view, it is
 * added there, and the main stack keeps its number of entries.
 */
export const SCREEN_SECURITY_LIST = 'securityList';
export const SCREEN_SECURITY_VERIFICATION = 'securityVerification';
/**
 * The prefix of a constant makes no difference: this one is part of RouteName just like those that
 * begin with SCREEN_.
 */
export const MID_SESSION_IDP_MFA = 'IdpMfaModal';
export const SCREEN_PROFILE_OVERVIEW = 'profileOverview';
export const SCREEN_PAYMENT_INSTRUCTIONS_SETTINGS = 'paymentInstructionsSettings';
/**
 * The event of a push is found under 'paymentInstructionDetails', because trackEvent is given the
 * string and not the constant's name.
 */
export const SCREEN_PAYMENT_INSTRUCTION_VIEW_DETAILS = 'paymentInstructionDetails';
/**
 * First in the settings tab of the navigation test. Opening 'securityList' there through
 * navigateToNestedTabScreen with `initial` false gives this page with the list above it; with the
 * default, a tab not shown before starts with the list alone.
 */
export const SCREEN_DOCUMENT_CATEGORY_LIST = 'documentCategoryList';
export const SCREEN_DOCUMENT_SUBCATEGORY_LIST = 'documentSubcategoryList';
export const SCREEN_DOCUMENT_LIST = 'documentList';
export const SCREEN_SUB_DOCUMENT_LIST = 'subDocumentList';
export const SCREEN_DOCUMENT_LOADER = 'documentLoader';
export const SCREEN_BRANDING_LIST = 'brandingList';
export const SCREEN_BRANDING_COLORS = 'brandingColors';
export const SCREEN_BRANDING_COMPONENTS = 'brandingComponents';
export const SCREEN_BRANDING_TYPOGRAPHY = 'brandingTypography';
export const SCREEN_BRANDING_CUSTOM_COLORS = 'brandingCustomColors';

// Messages
export const SCREEN_MESSAGE_LIST = 'messageList';
/**
 * The key used in the example at RouteProps: with that entry, pushScreen requires messageListItem,
 * and getPassedNavigationProps hands the screen the same type back.
 */
export const SCREEN_MESSAGE_DETAIL = 'messageDetail';

// Multi-factor verification
export const SCREEN_IDP_START = 'idpMfaStartScreen';
/**
 * Props are declared under [SCREEN_IDP_MULTIFACTOR_AUTH], which TypeScript resolves to the string.
 * A declaration that spells out the key must therefore say 'idpMfaTotpScreen'.
 */
export const SCREEN_IDP_MULTIFACTOR_AUTH = 'idpMfaTotpScreen';
export const SCREEN_IDP_OTHER_OPTIONS = 'idpMfaOtherOptionsScreen';
export const SCREEN_IDP_ALL_OTHER_OPTIONS = 'idpMfaAllOtherOptionsScreen';
export const SCREEN_IDP_CALL_OR_TEXT = 'idpMfaCallOrTextScreen';
export const SCREEN_IDP_PHONE_OTP_ENTRY = 'idpMfaPhoneOtpEntryScreen';
export const SCREEN_IDP_CSC_OTP = 'idpMfaCscOtpScreen';
/**
 * Kept apart from 'contactUs'. With one name for both, the innermost navigator in view that lists
 * it would take the request, and the same push could open different pages.
 */
export const SCREEN_IDP_CONTACT_US = 'idpMfaContactUsScreen';

// Tax certification
/** The same pages over the settings, for who certifies again. */
export const SCREEN_TAX_CERTIFICATION_MODAL = 'taxCertificationModal';
/**
 * The name does not make a page the first one. beginModalAgain resets to the first of the
 * navigator's routeNames, so the order in which the navigator lists its routes decides where a
 * modal begins again.
 */
export const SCREEN_TAX_CERTIFICATION_START = 'taxCertificationStartScreen';
export const SCREEN_TAX_CERTIFICATION_DECERTIFIED = 'taxCertificationDecertifiedScreen';
export const SCREEN_TAX_CERTIFICATION_US_PERSON = 'taxCertificationUsPersonScreen';
export const SCREEN_TAX_CERTIFICATION_PLACE_OF_BIRTH_CONFIRMATION =
  'taxCertificationPlaceOfBirthConfirmationScreen';
export const SCREEN_TAX_CERTIFICATION_RENOUNCED_CITIZENSHIP =
  'taxCertificationRenouncedCitizenshipScreen';
export const SCREEN_TAX_CERTIFICATION_SUBJECT_TO_TAXATION =
  'taxCertificationSubjectToTaxationScreen';
/**
 * The name does not settle whether a way back is left: pushScreen keeps the page before beneath
 * this one, while replaceScreen puts this one in its place.
 */
export const SCREEN_TAX_CERTIFICATION_WORKFLOW_NOT_ALLOWED_ERROR =
  'taxCertificationWorkfowNotAllowedErrorScreen';
export const SCREEN_TAX_CERTIFICATION_MISSING_2FA_REQUIREMENTS_ERROR =
  'taxCertificationMissing2FARequirementsErrorScreen';
export const SCREEN_TAX_CERTIFICATION_US_INDICIA_DETECTED =
  'taxCertificationUSIndiciaDetectedScreen';
export const SCREEN_TAX_CERTIFICATION_WELCOME = 'taxCertificationWelcomeScreen';
export const SCREEN_TAX_CERTIFICATION_W9_PERMANENT_ADDRESS =
  'taxCertificationW9PermanentAddressScreen';
export const SCREEN_TAX_CERTIFICATION_W8_PERMANENT_ADDRESS =
  'taxCertificationW8PermanentAddressScreen';
export const SCREEN_TAX_CERTIFICATION_W9_TAX_IDENTIFIER = 'taxCertificationW9TaxIdentifierScreen';
/**
 * Separate names for the W8 and W9 pages let RouteProps declare different props for the two, and a
 * push from one to the other adds an entry.
 */
export const SCREEN_TAX_CERTIFICATION_W8_TAX_IDENTIFIER = 'taxCertificationW8TaxIdentifierScreen';
export const SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER =
  'taxCertificationForeignTaxIdentifierScreen';
export const SCREEN_TAX_CERTIFICATION_FOREIGN_TAX_IDENTIFIER_CHOICE =
  'taxCertificationForeignTaxIdentifierChoiceScreen';
export const SCREEN_TAX_CERTIFICATION_EXEMPTION_REASON = 'taxCertificationExemptionReasonScreen';
export const SCREEN_TAX_CERTIFICATION_LETTER_OF_EXPLANATION =
  'taxCertificationLetterOfExplanationScreen';
/**
 * The order of these constants decides nothing. RouteName is a union without order, and pages
 * follow one another as the requests to open them do.
 */
export const SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_CHOICE =
  'taxCertificationMailingAddressChoiceScreen';
export const SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_COUNTRY =
  'taxCertificationMailingAddressCountryScreen';
export const SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_PROVINCE =
  'taxCertificationMailingAddressProvinceScreen';
export const SCREEN_TAX_CERTIFICATION_MAILING_ADDRESS_INPUT =
  'taxCertificationMailingAddressInputScreen';
export const SCREEN_TAX_CERTIFICATION_W8_DATE_OF_BIRTH = 'taxCertificationW8DateOfBirthScreen';
export const SCREEN_TAX_CERTIFICATION_CITIZENSHIP_COUNTRY =
  'taxCertificationCitizenshipCountryScreen';
export const SCREEN_TAX_CERTIFICATION_TAX_TREATY_CHOICE = 'taxCertificationTaxTreatyChoiceScreen';
export const SCREEN_TAX_CERTIFICATION_W9_DECLARATION = 'taxCertificationW9DeclarationScreen';
export const SCREEN_TAX_CERTIFICATION_W8_DECLARATION = 'taxCertificationW8DeclarationScreen';
export const SCREEN_TAX_CERTIFICATION_BACKUP_WITHHOLDING =
  'taxCertificationBackupWithholdingScreen';
/**
 * A push from here to a page still in the stack closes what lies above that page. With the start
 * screen, the W9 tax identifier and this one open, pushing the W9 tax identifier leaves two
 * entries, the second with the newly passed props.
 */
export const SCREEN_TAX_CERTIFICATION_VALIDATION_ERRORS = 'taxCertificationValidationErrorsScreen';
export const SCREEN_TAX_CERTIFICATION_MISSING_INFORMATION_ERROR =
  'taxCertificationMissingInformationErrorScreen';
export const SCREEN_TAX_CERTIFICATION_COMPLETE = 'taxCertificationCompleteScreen';
export const SCREEN_TAX_CERTIFICATION_CANCEL_CONFIRMATION =
  'taxCertificationCancelConfirmationScreen';
export const SCREEN_TAX_CERTIFICATION_2FA_EMAIL_SELECT = 'taxCertification2FAEmailSelectScreen';
export const SCREEN_TAX_CERTIFICATION_2FA_OTP_INPUT = 'taxCertification2FAOTPInputScreen';
export const SCREEN_TAX_CERTIFICATION_2FA_DATE_OF_BIRTH = 'taxCertification2FADateOfBirthScreen';

// Guided transactions
export const SCREEN_WITHDRAWAL_CREATE = 'withdrawalCreate';
export const SCREEN_BSOT_ELECTION = 'bsotElection';
/**
 * Of the helpers, pushScreen and replaceTransactionPinScreenWithWorkflow call trackEvent. Those
 * that replace, reset or allow the same route twice do not, so changing the helper that opens a
 * route can change what the analytics receive.
 */
export const SCREEN_ISOT_CREATE = 'isotCreate';
export const SCREEN_TX_ORDER_CHANGE = 'txOrderChange';
export const SCREEN_TX_ORDER_CANCEL = 'txOrderCancel';
export const SCREEN_SAYE_CONTRACT_APPLY = 'sayeContractApply';
export const SCREEN_SAYE_CONTRACT_CANCEL = 'sayeContractCancel';
export const SCREEN_SAYE_SAVINGS_REFUND = 'sayeSavingsRefund';
export const SCREEN_SAYE_SUSPEND_CONTRIBUTIONS = 'sayeSuspendContributions';
export const SCREEN_SAYE_RESUME_CONTRIBUTIONS = 'sayeResumeContributions';
/**
 * replaceTransactionPinScreenWithWorkflow, called with this screen's navigation, swaps it for the
 * workflow: 'main' and 'transactionPin' become 'main' and, say, 'withdrawalCreate', and one step
 * back leads to 'main'.
 */
export const SCREEN_TRANSACTION_PIN = 'transactionPin';

// Release elections by tranche
export const SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS = 'trancheLevelReleaseElections';
export const SCREEN_TRANCHE_LEVEL_RELEASE_ELECTIONS_STEP_DISPLAY =
  'trancheReleaseElectionStepDisplayScreen';
export const SCREEN_TRANCHE_FRACTIONAL_ELECTIONS = 'trancheReleaseFractionalElectionScreen';

// Forms that the service describes
export const SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_START = 'formSchemaDrivenWorkflowStartScreen';
export const SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_SECTION = 'formSchemaDrivenWorkflowSectionScreen';
export const SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_ERROR = 'formSchemaDrivenWorkflowErrorScreen';
export const SCREEN_FORM_SCHEMA_DRIVEN_WORKFLOW_COMPLETE = 'formSchemaDrivenWorkflowCompleteScreen';

// Grant agreements
export const SCREEN_GRANT_AGREEMENT_START = 'grantAgreementStartScreen';
export const SCREEN_GRANT_AGREEMENT_OVERVIEW = 'grantAgreementOverviewScreen';
export const SCREEN_GRANT_AGREEMENT_HTML_TEMPLATE = 'grantAgreementHTMLTemplateScreen';
/**
 * Not interchangeable with 'documentLoader' or 'us423DocumentLoadingScreen': a navigator that
 * lists one of them does not answer to the others.
 */
export const SCREEN_DOCUMENT_LOADING = 'documentLoadingScreen';
export const SCREEN_GRANT_AGREEMENT_SUCCESS = 'grantAgreementSuccessScreen';
export const SCREEN_GRANT_AGREEMENT_DECLINED = 'grantAgreementDeclinedScreen';
export const SCREEN_GRANT_AGREEMENT_DECLINE_REASON = 'grantAgreementDeclineReasonScreen';
export const SCREEN_DISPLAY_PDF = 'displayPDF';

// Purchase-plan enrolment
export const SCREEN_PTPM_ENROLMENT_START = 'ptpmEnrolmentStartScreen';
export const SCREEN_PTPM_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE =
  'ptpmEnrolmentLoginRequirementTemplateScreen';
export const SCREEN_PTPM_ENROLMENT_MESSAGES = 'ptpmEnrolmentMessagesScreen';
export const SCREEN_PTPM_ENROLMENT_CONTRIBUTION = 'ptpmEnrollmentChooseContributionsScreen';
export const SCREEN_PTPM_ENROLMENT_EVERGREEN_CHOICE = 'ptpmEnrolmentEvergreenChoiceScreen';
export const SCREEN_PTPM_ENROLMENT_TERMS_CONDITIONS = 'ptpmEnrolmentTermsConditionsScreen';
export const SCREEN_PTPM_ENROLMENT_REVIEW = 'ptpmEnrolmentReviewScreen';
export const SCREEN_PTPM_ENROLMENT_SUCCESS = 'ptpmEnrolmentSuccessScreen';
export const SCREEN_PTPM_ENROLMENT_STOP_WARNING = 'ptpmEnrolmentStopContributionsWarningScreen';

// Flexible grant elections
export const SCREEN_FLEXIBLE_GRANT_ELECTION_START = 'flexibleGrantElectionStartScreen';
export const SCREEN_FLEXIBLE_GRANT_ELECTION_PREAMBLE = 'flexibleGrantElectionPreambleScreen';
export const SCREEN_FLEX_GRANT_CHOOSE_AWARD_SCREEN = 'flexGrantChooseAwardTypeScreen';
export const SCREEN_FLEXIBLE_GRANT_ELECTION_SUMMARY = 'flexibleGrantElectionSummaryScreen';
/**
 * Pages opened inside a modal's own stack need not be closed one by one. With start, summary and
 * this page open there, dismissModal removes the modal's single entry from the stack around it,
 * and all three go with it.
 */
export const SCREEN_FLEXIBLE_GRANT_ELECTION_SUCCESS = 'flexibleGrantElectionSuccessScreen';

// Section 423 enrolment
export const SCREEN_US423_START_ENROLMENT = 'us423StartEnrolmentScreen';
export const SCREEN_US423_ENROLMENT_LOGIN_REQUIREMENT_TEMPLATE =
  'us423EnrolmentLoginRequirementTemplateScreen';
export const SCREEN_US423_CHOOSE_CONTRIBUTION_TYPE = 'us423ChooseContributionTypeScreen';
export const SCREEN_US423_ENROLMENT_CONTRIBUTION = 'us423EnrolmentChooseContributionsScreen';
export const SCREEN_US423_ENROLMENT_EVERGREEN = 'us423EnrolmentEvergreenScreen';
export const SCREEN_US423_ENROLMENT_REVIEW = 'us423EnrolmentReviewScreen';
export const SCREEN_US423_ENROLMENT_SUCCESS = 'us423EnrolmentSuccessScreen';
export const SCREEN_US423_DOCUMENT_LOADING = 'us423DocumentLoadingScreen';
export const SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_TEMPLATE =
  'us423EnrolmentTermsConditionsTemplateScreen';
export const SCREEN_US423_ENROLMENT_TERMS_CONDITIONS_HTML_TEMPLATE =
  'us423EnrolmentTermsConditionsHtmlTemplateScreen';

// Section 423 changes
export const SCREEN_US423_CHANGE_CONTRIBUTIONS_GET_DETAILS =
  'us423ChangeContributionsGetDetailsScreen';
export const SCREEN_US423_CHANGE_CONTRIBUTION_SELECT_SCREEN = 'us423ChangeContributionSelectScreen';
/**
 * Easily taken for 'us423ChooseContributionTypeScreen'. Both belong to RouteName, so the compiler
 * notices a mix-up only where the two routes declare different props.
 */
export const SCREEN_US423_CHOOSE_CONTRIBUTION_START_TYPE = 'us423ChooseContributionStartTypeScreen';
export const SCREEN_US423_CHANGE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN =
  'us423ChangeContributionsPeriodicRestrictionScreen';
export const SCREEN_US423_CHANGE_CONTRIBUTIONS_SUCCESS = 'us423ChangeContributionsSuccessScreen';
export const SCREEN_US423_PAUSE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN =
  'us423PauseLeftoverContributionSelectScreen';
export const SCREEN_US423_CHOOSE_PAUSE_START_TYPE = 'us423ChoosePauseStartTypeScreen';
export const SCREEN_US423_PAUSE_CONTRIBUTIONS_PERIODIC_RESTRICTION_SCREEN =
  'us423PauseContributionsPeriodicRestrictionScreen';
export const SCREEN_US423_PAUSE_CONTRIBUTIONS_CONFIRMATION =
  'us423PauseContributionsConfirmationScreen';
export const SCREEN_US423_PAUSE_REVIEW = 'us423PauseReviewScreen';
export const SCREEN_US423_LEAVE_LEFTOVER_CONTRIBUTION_SELECT_SCREEN =
  'us423LeaveLeftoverContributionSelectScreen';
export const SCREEN_US423_CHOOSE_LEAVE_START_TYPE = 'us423ChooseLeaveStartTypeScreen';
export const SCREEN_US423_LEAVE_REVIEW = 'us423LeaveReviewScreen';
/**
 * A further name has to differ from every string above. Two constants with the same string merge
 * into one member of RouteName without a complaint from the compiler, and would share their props
 * and their entry in a stack.
 */
export const SCREEN_US423_LEAVE_PLAN_CONFIRMATION = 'us423LeavePlanConfirmationScreen';
