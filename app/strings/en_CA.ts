import { rawStrings_en_US } from './en_US';

const differingTexts: Partial<typeof rawStrings_en_US> = {
  dashboard_timeline_title_options_expiry: 'Expiry',
  enrollScreen_enrollment: 'Enrolment',
  idp_csc_otp_incorrect_code_error_message:
    'The verification code you entered is either expired or incorrect. Try again or ask the call centre for a new code.',
};

/** The texts in Canadian English, which serve Australia and the United Kingdom too. */
export const rawStrings_en_CA: typeof rawStrings_en_US = {
  ...rawStrings_en_US,
  ...differingTexts,
};
