/*
 * Creates the OFFERING_EVENTS request reducer and leaves the type of its payload unknown.
 */
import { RequestReducer, type RequestReducerState } from '../core/store/requestReducer';

export type OfferingEventsState = RequestReducerState<unknown>;

export const offeringEventsReducer = new RequestReducer('OFFERING_EVENTS');
