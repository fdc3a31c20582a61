import { useEffect, useState } from 'react';
import { fetchText, type JsxAST, parse, SvgAst, type SvgProps } from 'react-native-svg';
import { useLatest } from '../../../platform/react/useLatest';

interface RemoteDrawingProps {
  /** Pass it as the `key` too: another address needs a fresh component. */
  address: string;
  svg: SvgProps;
  onLoad?: () => void;
  onError?: (error: Error) => void;
}

// Drawings at an address are icons: few of them, each shown many times. So each is fetched and read once.
const fetches = new Map<string, Promise<JsxAST>>();
const drawings = new Map<string, JsxAST>();

async function readDrawing(address: string) {
  // The cleaning needn't come with the first script.
  const [xml, { sanitizeRemoteSvgXml }] = await Promise.all([
    fetchText(address),
    import('./sanitizeRemoteSvgXml'),
  ]);
  const drawing = parse(sanitizeRemoteSvgXml(xml ?? ''));
  if (!drawing) throw new Error('No drawing at this address');
  drawings.set(address, drawing);
  return drawing;
}

function fetchDrawing(address: string) {
  const fetching = fetches.get(address) ?? readDrawing(address);
  fetches.set(address, fetching);
  fetching.catch(() => fetches.delete(address));
  return fetching;
}

/** Draws nothing until the drawing is there. */
export function RemoteDrawing({ address, svg, ...callbacks }: RemoteDrawingProps) {
  const [drawing, setDrawing] = useState(drawings.get(address) ?? null);
  const latest = useLatest(callbacks);
  useEffect(() => {
    fetchDrawing(address).then(
      (fetched) => {
        setDrawing(fetched);
        latest.current.onLoad?.();
      },
      (error) => latest.current.onError?.(error),
    );
  }, [address, latest]);
  return <SvgAst ast={drawing} override={svg} />;
}
