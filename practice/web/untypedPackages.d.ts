/**
 * Declares by hand the parts of three packages that the program uses; the compiler takes these
 * shapes as given and doesn't compare them with the packages.
 */
declare module 'react-refresh/runtime' {
  const runtime: { injectIntoGlobalHook(target: Window): void };
  export default runtime;
}

declare module 'metro-runtime/modules/HMRClient' {
  export default class HMRClient {
    constructor(url: string);
    on(event: 'error', listener: (error: { readonly message: string }) => void): void;
    send(message: string): void;
    enable(): void;
  }
}

/**
 * The import stands inside: at the top level it would turn this file into a module, and its
 * declarations into mere augmentations.
 */
declare module '@react-native/assets-registry/path-support' {
  import type { AssetData } from 'metro';
  export function getAndroidResourceFolderName(asset: AssetData, scale: number): string;
  export function getAndroidResourceIdentifier(asset: AssetData): string;
}
