import { brandConfiguration } from '../../app/core/brand/brandConfiguration';
import { addressWith, featureChanges } from './address';

const { featureFlags } = brandConfiguration();

export type Feature = { readonly flag: string; readonly isOn: boolean };

/** Those of the edition that the phone runs, as they stand. */
export const features = (): readonly Feature[] =>
  Object.entries(featureFlags).map(([flag, isOn]) => ({ flag, isOn }));

/** Has to come before the app loads, which reads some flags just once. */
export const changeFeatures = (): void => {
  for (const change of featureChanges()) {
    const flag = change.replace(/^-/, '');
    if (flag in featureFlags) {
      Object.assign(featureFlags, { [flag]: flag === change });
    } else {
      reportError(new Error(`There is no feature “${flag}”.`));
    }
  }
};

/** The address at which this feature is turned over, beside the changes made before. */
export const addressTurningOver = ({ flag, isOn }: Feature): string => {
  const others = featureChanges().filter(change => change.replace(/^-/, '') !== flag);
  const isChanged = others.length < featureChanges().length;
  const changes = isChanged ? others : [...others, isOn ? `-${flag}` : flag];
  return addressWith({ features: changes.join(',') || null });
};
