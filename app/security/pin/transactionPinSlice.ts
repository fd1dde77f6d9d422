import { RequestReducer } from '../../core/store/requestReducer';

/** Tells that a PIN is being verified. The answer is a token, which the store does not keep. */
export const pinVerificationRequest = new RequestReducer<'ACCEPTED'>('VERIFY_PIN');
