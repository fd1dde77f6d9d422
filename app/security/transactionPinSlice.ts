import { RequestReducer } from '../core/store/requestReducer';

export const verifyPinReducer = new RequestReducer('VERIFY_PIN');
