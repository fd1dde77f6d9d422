/** The steps at which a guided transaction ends with an error, as the reports count them. */
const errorSteps: ReadonlySet<string> = new Set([
  'RPC_LAUNCH_ERROR',
  'RPC_POST_GRANT_SELECTION_DATA_ERROR',
  'RPC_POST_GRANT_SELECTION_DATA_VALIDATION_ERROR',
  'RPC_POST_ORIGIN_SELECTION_DATA_ERROR',
  'RPC_POST_ORIGIN_SELECTION_DATA_VALIDATION_ERROR',
  'RPC_ORDER_PARAMS_ERROR',
  'RPC_ORDER_PARAMS_VALIDATION_ERROR',
  'RPC_SELL_TO_COVER_STYLE_QUANTITY_PARAMS_ERROR',
  'RPC_SELL_TO_COVER_STYLE_QUANTITY_PARAMS_VALIDATION_ERROR',
  'RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA_ERROR',
  'RPC_DELIVERY_INSTRUCTIONS_SELECTION_DATA_VALIDATION_ERROR',
  'RPC_DIRECTION_FORM_ERROR',
  'RPC_DIRECTION_FORM_VALIDATION_ERROR',
  'RPC_VERIFY_ERROR',
  'RPC_VERIFY_VALIDATION_ERROR',
  'RPC_SUBMIT_ERROR',
  'RPC_SUBMIT_VALIDATION_ERROR',
  'STEP_DELIVERY_ADDRESS_NONE_ERROR',
  'STEP_DELIVERY_BANK_REF_NONE_ERROR',
  'STEP_DELIVERY_BROKERAGE_REF_NONE_ERROR',
  'STEP_DELIVERY_SRN_REF_NONE_ERROR',
  'STEP_DELIVERY_DRS_REF_NONE_ERROR',
]);

export const isErrorState = (step: string): boolean => errorSteps.has(step);

export const isCompleteState = (step: string): boolean => step === 'STEP_COMPLETE';

type WithoutFund<Step extends string> = Step extends `${infer Page}|${string}` ? Page : Step;

/** The step without the fund that follows a "|" in the steps of a single fund. */
export const sanitizeStepName = <Step extends string>(step: Step | null | undefined) =>
  (step?.split('|')[0] ?? '') as WithoutFund<Step> | '';
