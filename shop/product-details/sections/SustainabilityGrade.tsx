/*
 * Turns a climate grade into a drawing of three leaves with a letter in a tooltip. The more leaves
 * are green, the better the grade: three for A, two for B, one for C. The letter also serves as
 * the label for screen readers, which can't tell the drawing.
 */
import { assertNever } from '@app/typing/assertNever';
import { SustainabilityGrade as Grade } from '@graphql';
import { speakForChildren, Tooltip } from '@libs/design-system';
import { View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

const SIZE = 56;
/**
 * Drawn upright from its foot near the origin. SVG applies the rotation first and the shift to
 * (28, 36) last, so the three leaves fan out from one point above the stem.
 */
const LEAF = 'M0 -3 C-7 -8 -7 -17 0 -23 C7 -17 7 -8 0 -3 Z';
const TURNS = [-60, 0, 60];
const GREEN = '#067A46';
const PALE = '#C9D9B8';

/** A sprig of three leaves: the greener, the kinder to the climate. */
const createScore = (greenLeaves: number) => () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 56 56">
    <Circle cx={28} cy={28} r={28} fill="#F6FDE9" />
    {TURNS.map((turn, index) => (
      <Path
        key={turn}
        d={LEAF}
        transform={`translate(28 36) rotate(${turn})`}
        fill={index < greenLeaves ? GREEN : PALE}
      />
    ))}
    <Path d="M28 34 V45" stroke={GREEN} strokeWidth={3} strokeLinecap="round" />
  </Svg>
);

/**
 * Created once, outside of rendering: a component made anew on each render would be a new type to
 * React and be mounted again.
 */
const FairScore = createScore(1);
const GoodScore = createScore(2);
const SuperstarScore = createScore(3);

const LETTERS: Record<Grade, string> = { [Grade.Superstar]: 'A', [Grade.Good]: 'B', [Grade.Fair]: 'C' };

/**
 * Returns the component itself, not an element, so the caller renders it under a capitalised name.
 */
const getIconByLayout = (grade: Grade) => {
  switch (grade) {
    case Grade.Superstar:
      return SuperstarScore;
    case Grade.Good:
      return GoodScore;
    case Grade.Fair:
      return FairScore;
    default:
      return assertNever(grade);
  }
};

/** A climate score as a picture, which tells its letter when pressed. */
export const SustainabilityGrade = ({ tag }: { tag: Grade }) => {
  const Picture = getIconByLayout(tag);
  const letter = LETTERS[tag];
  return (
    <Tooltip
      variant="dark"
      content={letter}
      triggerAccessibilityLabel={letter}
      trigger={<View {...speakForChildren(letter)}>{Picture && <Picture />}</View>}
    />
  );
};
