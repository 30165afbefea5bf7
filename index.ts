// Before everything else, so that no failure goes unreported.
import './src/core/AppGlobals';
import {AppRegistry} from 'react-native';
import {App} from './src/app/App';

AppRegistry.registerComponent('ReactHost', () => App);
