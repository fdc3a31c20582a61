import { AppRegistry } from 'react-native';
import { name } from './app.json';
import { AppEntry } from './src/app/AppEntry';
import { dragStripsByMouse } from './src/platform/window/dragStrips.web';

AppRegistry.registerComponent(name, () => AppEntry);
AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });

dragStripsByMouse();
