/** Journeys that are made on the phones' own program, too, by their files: what most people do, and each part of a phone once. */
export const ORDINARY_WAYS: Readonly<Record<string, readonly string[]>> = {
  accounts: ['shows the portfolio in another currency'],
  enrolment: ['joins a plan for its next period at the maximum, lowers it, and stops'],
  exercise: ['exercises linked options only together, and is told which grant waits'],
  orderChange: ['lowers the price of an open order, then cancels it'],
  portfolio: ['follows a holding down to a grant’s events, in one currency and another'],
  push: ['declines the invitation, and is not invited again'],
  savingsTransactions: [
    'applies for a savings contract, thinks again, and follows it until it starts',
  ],
  session: [
    'is told that the session has expired, and nothing else, and signs in as somebody else',
    'leaves a question open, which the next participant neither waits for nor answers',
  ],
  settings: ['finds whom to call, and the legal texts of the edition'],
  trust: ['accepts the invitation to biometric sign-in, and turns it off and on again'],
  withdrawal: ['sells under currency control, without a bank account'],
};
