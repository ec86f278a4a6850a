import { assertNever } from '@app/typing/assertNever';
import { SustainabilityGrade as Grade } from '@graphql';
import { speakForChildren, Tooltip } from '@libs/design-system';
import { View } from 'react-native';
import { FairScore, GoodScore, SuperstarScore } from './climateScores';

const LETTERS: Record<Grade, string> = { [Grade.Superstar]: 'A', [Grade.Good]: 'B', [Grade.Fair]: 'C' };

export const getIconByLayout = (grade: Grade) => {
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
