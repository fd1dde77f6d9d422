import { isPlatformIOS } from '../device/device';
import { NativeHybridBMP, NativeHybridRSA, NativeHybridUtil } from '../host/hostModules';

/**
 * What the host tells the service of the device, asked anew for every request. A browser sends
 * neither Referer nor User-Agent of ours, and says nothing about it.
 */
export const getDeviceHeaders = async (isForToken: boolean): Promise<Record<string, string>> => {
  const userAgent = await NativeHybridUtil.getUserAgent();
  const headers: Record<string, string> = { Referer: userAgent };
  if (isPlatformIOS()) {
    headers.RsaFootprint = await NativeHybridRSA.getFootprint();
    headers['User-Agent'] = userAgent;
  }
  if (isForToken) {
    headers['X-acf-sensor-data'] = await NativeHybridBMP.getSensorData();
  }
  return headers;
};
