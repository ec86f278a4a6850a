import { Path } from 'react-native-svg';
import { Drawing, type DrawingProps } from './Drawing';
import { madeOnFirstUse } from './madeOnFirstUse';

export type Layer = [colour: string, path: string];

/** Drawings that keep their own colours. */
export const pictures = <Name extends string>(pictureLayers: Record<Name, Layer[]>) =>
  madeOnFirstUse<Name, Layer[], DrawingProps>(pictureLayers, (layers) => (props) => (
    <Drawing size={24} {...props}>
      {layers.map(([colour, path]) => (
        <Path key={path} d={path} fill={colour} fillRule="evenodd" />
      ))}
    </Drawing>
  ));
