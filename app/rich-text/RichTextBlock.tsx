import { MAX_FONT_SCALE } from '@libs/design-system';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { openLink } from '../links/openLink';
import type { TextBlock, TextRun } from './parseRichText';
import type { TextFormat } from './textFormat';

interface Props {
  block: TextBlock;
  textStyle: TextStyle;
  boldStyle: TextStyle;
}

const getDecoration = ({ isUnderlined, isStruckThrough }: TextFormat): TextStyle['textDecorationLine'] => {
  if (isUnderlined && isStruckThrough) return 'underline line-through';
  if (isUnderlined) return 'underline';
  return isStruckThrough ? 'line-through' : undefined;
};

const getRunStyle = (format: TextFormat, boldStyle: TextStyle): TextStyle => ({
  ...(format.isBold && boldStyle),
  ...(format.isItalic && { fontStyle: 'italic' }),
  ...(format.color && { color: format.color }),
  textDecorationLine: getDecoration(format),
});

const Run = ({ run: { text, format }, boldStyle }: { run: TextRun; boldStyle: TextStyle }) => {
  const { href } = format;
  const link = href && ({ accessibilityRole: 'link', onPress: () => openLink(href) } as const);
  return (
    <Text style={getRunStyle(format, boldStyle)} {...link}>
      {text}
    </Text>
  );
};

export const RichTextBlock = ({ block, textStyle, boldStyle }: Props) => {
  const { runs, marginTop, depth, marker } = block;
  const { fontSize = 0 } = textStyle;
  const indent = { marginTop: marginTop * fontSize, paddingStart: depth * fontSize };

  return (
    <View style={[styles.row, indent]}>
      {marker && (
        <Text style={[textStyle, { minWidth: fontSize }]} maxFontSizeMultiplier={MAX_FONT_SCALE}>
          {`${marker} `}
        </Text>
      )}
      <Text style={[textStyle, styles.text]} maxFontSizeMultiplier={MAX_FONT_SCALE}>
        {runs.map((run, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: runs have nothing but their place.
          <Run key={index} run={run} boldStyle={boldStyle} />
        ))}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { flexShrink: 1 },
});
