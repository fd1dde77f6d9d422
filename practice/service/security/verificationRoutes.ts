/*
 * Serves the steps around the login requirements: the phone numbers, the sending of a code, the
 * exchange agreement and the list of what is left. The code that was sent is checked at the token
 * route, not here. Accepting the agreement is recorded for the account, and the session catches up
 * when the app asks for the list and takes the new token.
 */
import { html, json } from '../routes';
import type { Route } from '../routes';
import { leftOf, meet } from './requirements';
import { PHONE_NUMBERS, sendCode } from './verification';

const AGREEMENT = `<h2>Exchange Agreement</h2>
<p>Prices of the exchange are for your own use. By accepting, you agree that you:</p>
<ul><li>do not pass them on to others,</li><li>do not use them in a business.</li></ul>
<p>The exchange may end this agreement at any time, and <a href="https://exchange.example/terms">tells
you so on its pages</a>.</p>`;

const AGREEMENT_PATH = 'rest/participant/v2/nyse-exchange-agreement-login-requirement';

export const verificationRoutes: readonly Route[] = [
  {
    method: 'GET',
    path: 'rest/participant/v2/auth/otpnumbers/:uuid/session/:sessionId',
    answer: () => json({ data: PHONE_NUMBERS }),
  },
  {
    method: 'POST',
    path: 'rest/participant/v2/auth/send-otp',
    answer: ({ world, session, body }) => json({ data: sendCode(world, session, body) }),
  },
  { method: 'GET', path: AGREEMENT_PATH, answer: () => html(AGREEMENT) },
  {
    method: 'POST',
    path: `${AGREEMENT_PATH}/decision`,
    answer: ({ account }) => {
      meet(account, 'EXCHANGE_AGREEMENT_NYSE');
      return json({});
    },
  },
  {
    method: 'GET',
    path: 'ov-ptpapi/v1/participants/:employeePK/agreements/exchange/:code',
    answer: () => json({ contentHtml: AGREEMENT }),
  },
  {
    // A session of which nothing is asked any more goes on with a new token.
    method: 'GET',
    path: 'rest/participant/v2/auth/login-requirements',
    answer: ({ world, session, account }) => {
      // The session's list does not shrink by itself: with EXCHANGE_AGREEMENT_NYSE as its one
      // requirement, and that met, this gives an empty list, which the new token then carries.
      const loginRequirements = leftOf(session, account);
      return json({
        data: loginRequirements.map(code => ({ loginRequirement: code })),
        accessToken: world.tokens.issue({ ...session, loginRequirements }),
      });
    },
  },
];
