// The bundler puts this file in the place of the browser toolkit's own `normalizeValueWithProperty`, which gives lengths
// their unit: no setting of a browser enlarges texts whose size is fixed.
import { PixelRatio } from 'react-native';

type Normalize = (value: unknown, property?: string) => unknown;

let textSize = 1;

/** What a phone's setting for the size of texts does: 1 is normal, and layer and texts stop growing at 2. */
export const setTextSize = (size: number) => {
  textSize = size;
  PixelRatio.getFontScale = () => size;
};

const normalizeAll: Normalize =
  require('react-native-web/dist/exports/StyleSheet/compiler/normalizeValueWithProperty').default;

const normalize: Normalize = (value, property) =>
  normalizeAll(
    typeof value === 'number' && (property === 'fontSize' || property === 'lineHeight') ? value * textSize : value,
    property,
  );

export default normalize;
