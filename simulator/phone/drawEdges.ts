import { edges, type Platform } from '../device/models';
import './edges.css';

/** Lays a phone's own bars over the screen; the style sheet tells the layer about them. */
export const drawEdges = (platform: Platform = 'ios') => {
  const { top, bottom } = edges[platform];
  const { dataset, style } = document.documentElement;
  dataset.edges = platform;
  style.setProperty('--edge-top', `${top}px`);
  style.setProperty('--edge-bottom', `${bottom}px`);
  const bars = ['status-bar', 'navigation-bar'];
  document.body.append(
    ...bars.map((className) => Object.assign(document.createElement('div'), { className, ariaHidden: 'true' })),
  );
};
