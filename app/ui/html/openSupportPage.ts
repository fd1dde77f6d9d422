import { getBrandURL, SUPPORT } from '../../core/brand/brandLinks';
import { openOutsideApp } from './openOutsideApp';

export const openSupportPage = (): void => openOutsideApp(getBrandURL(SUPPORT));
