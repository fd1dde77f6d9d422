import './app/core/atob';
import { AppRegistry } from 'react-native';
import { OvPtpMobile } from './app/start/OvPtpMobile';

/**
 * The bundler loads a module where it is first read. An argument is read at once, so that the app is
 * ready, and shows push messages, before the host starts it.
 */
const loaded =
  <Component>(component: Component) =>
  () =>
    component;

AppRegistry.registerComponent('OvPtpMobile', loaded(OvPtpMobile));
