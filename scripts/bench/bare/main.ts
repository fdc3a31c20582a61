// The least that a React Native Web page can be: what the machine itself costs.
import { createElement } from 'react';
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('Bare', () => () => createElement(Text, null, '你好'));
AppRegistry.runApplication('Bare', { rootTag: document.getElementById('root') });
