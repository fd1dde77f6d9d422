import { brandConfiguration } from './brandConfiguration';

/** Brand keys: for whom the host runs the app. They choose texts and a few colours, not the edition. */
export const ZALBROOK = 'Zalbrook';
export const ORVELLA = 'Orvella';
export const FENNICK = 'Fennick';
export const KIVUNA = 'Kivuna';

/** App names of the two editions. */
export const PLENFORD = 'Plenford';
export const HOLDMERE = 'Holdmere';

let currentBrandKey: string | undefined = ORVELLA;

/** Takes the host's value as it comes; a host that names no brand matches none. */
export const setBrand = (brandKey: string | undefined): void => {
  currentBrandKey = brandKey;
};

export const isBrand = (brandKey: string): boolean => currentBrandKey === brandKey;

export const getAppName = (): string => brandConfiguration().appName;

export const isAppName = (name: string): boolean => getAppName() === name;

export const getCompanyName = (): string => brandConfiguration().companyName;
