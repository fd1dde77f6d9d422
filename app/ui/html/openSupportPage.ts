/*
 * Gets the brand's support address and hands it to openLink.
 */
import { getBrandURL, SUPPORT } from '../../core/brand/brandLinks';
import { openLink } from './openLink';

export const openSupportPage = (): void => openLink(getBrandURL(SUPPORT));
