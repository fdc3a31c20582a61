import { AppRegistry } from 'react-native';
import { name } from './app.json';
import { AppEntry } from './src/app/AppEntry';

AppRegistry.registerComponent(name, () => AppEntry);
