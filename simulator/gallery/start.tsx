/*
 * Starts the gallery page from the address's query: host, fonts and text size first, then the
 * components.
 */
import type { ComponentProps } from 'react';
import { AppRegistry } from 'react-native';
import { supplyFonts } from '../fonts/supplyFonts';
import { setTextSize } from '../fonts/textSize';
import { createHost } from '../host/createHost';
import { installHost } from '../host/modules';
import type { Gallery } from './Gallery';

const query = new URLSearchParams(location.search);
installHost(createHost({ storage: localStorage }));
supplyFonts();
setTextSize(Number(query.get('textSize') ?? 1));

const start = async () => {
  // Imported late because a static import would run the gallery's modules before the host is
  // installed.
  const { Gallery } = await import('./Gallery');
  AppRegistry.registerComponent('Gallery', () => Gallery);
  // An empty gallery parameter becomes undefined, which shows all stories.
  const initialProps = { brand: query.get('brand') ?? 'vantile', only: query.get('gallery') || undefined };
  AppRegistry.runApplication('Gallery', {
    rootTag: document.getElementById('root') as never,
    initialProps: initialProps as ComponentProps<typeof Gallery>,
  });
};

void start();
