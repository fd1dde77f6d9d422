import { loadConfig, type ConfigT } from 'metro-config';

/** The bundler's configuration, without its running commentary. */
export const bundlerConfig = async (): Promise<ConfigT> => ({
  ...(await loadConfig({ config: 'metro.config.js' })),
  reporter: { update: () => {} },
});
