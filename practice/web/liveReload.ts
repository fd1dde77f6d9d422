/*
 * Hooks React Refresh into the window and connects the page to Metro's hot-update socket, which
 * then delivers edits for the bundle that the page was loaded from.
 */
import HMRClient from 'metro-runtime/modules/HMRClient';
import RefreshRuntime from 'react-refresh/runtime';

/** Puts edits into the open page; has to run before React loads. */
export const startLiveReload = () => {
  RefreshRuntime.injectIntoGlobalHook(window);
  Object.assign(window, { __ReactRefresh: RefreshRuntime });

  // A page without a Metro bundle script has no entry point to register, so no socket is opened.
  const bundle = document.querySelector<HTMLScriptElement>('script[src*=".bundle?"]');
  if (!bundle) {
    return;
  }
  // Just the leading `http` is replaced, so `https` becomes `wss`.
  const client = new HMRClient(`${window.location.origin.replace(/^http/, 'ws')}/hot`);
  client.on('error', error => console.error(error.message));
  client.send(JSON.stringify({ type: 'register-entrypoints', entryPoints: [bundle.src] }));
  client.enable();
};
