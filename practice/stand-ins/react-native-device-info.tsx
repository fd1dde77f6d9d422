/*
 * Names the practice phone and its app, according to the edition being shown.
 */
import { phone } from '../web/phone';

export const getBundleId = (): string =>
  phone === 'ios' ? 'com.example.plenford' : 'com.example.holdmere';

export const getDeviceName = async (): Promise<string> =>
  phone === 'ios' ? 'Practice iPhone' : 'Practice Android';
