/*
 * Draws the climate scores as a sprig of three leaves on a pale disc, with one, two or three of
 * them green.
 */
import Svg, { Circle, Path } from 'react-native-svg';

const SIZE = 56;
const LEAF = 'M0 -3 C-7 -8 -7 -17 0 -23 C7 -17 7 -8 0 -3 Z';
/**
 * Leaves turn green in this order, from left to right: a score of 1 colours just the one at -60
 * degrees.
 */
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

export const FairScore = createScore(1);
export const GoodScore = createScore(2);
export const SuperstarScore = createScore(3);
