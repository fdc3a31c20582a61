import { useMemo } from 'react';
import { WebView } from 'react-native-webview';
import type * as types from './types';
import { videoHost } from './videoHost';
import { videoPage } from './videoPage';

export const Video: types.Video = ({ uri, paused, muted, repeat, controls, resizeMode }) => {
  // The web view loads its page anew whenever it is handed another source.
  const source = useMemo(
    () => ({
      html: videoPage({ uri, paused, muted, repeat, controls, resizeMode }),
      baseUrl: videoHost.baseUrl,
    }),
    [uri, paused, muted, repeat, controls, resizeMode],
  );
  return (
    <WebView
      source={source}
      originWhitelist={['*']}
      javaScriptEnabled
      domStorageEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={paused}
      allowsFullscreenVideo
      mixedContentMode="always"
      androidLayerType="hardware"
      scrollEnabled={false}
      bounces={false}
      overScrollMode="never"
    />
  );
};
