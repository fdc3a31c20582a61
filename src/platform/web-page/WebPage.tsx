import { WebView } from 'react-native-webview';
import type * as types from './types';

export const WebPage: types.WebPage = ({ url, title }) => (
  <WebView
    accessibilityLabel={title}
    source={{ uri: url }}
    // Addresses outside the list would be handed to other apps; the request itself is what is judged here.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={(request) => /^https?:/.test(request.url)}
    javaScriptEnabled
    domStorageEnabled
    startInLoadingState
  />
);
