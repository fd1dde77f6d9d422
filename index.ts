import { AppRegistry } from 'react-native';
import { OvPtpMobile } from './app/start/OvPtpMobile';

AppRegistry.registerComponent('OvPtpMobile', () => OvPtpMobile);
