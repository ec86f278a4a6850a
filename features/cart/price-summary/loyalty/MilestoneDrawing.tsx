import { type FeatureVariants, useFeatureVariant } from '@libs/brand-variants/useFeatureVariant';
import type { Enrollment } from '@libs/network/data/loyalty/loyaltyProgram';
import { Path, Svg } from 'react-native-svg';

type Layers = [colour: string, path: string][];
type Drawings = Record<Enrollment['milestones'][number]['type'], Layers>;

const STAR = 'M24 12l3 6.2 6.8.9-5 4.7 1.3 6.8-6.1-3.3-6.1 3.3 1.3-6.8-5-4.7 6.8-.9z';
const HEART = 'M24 31c-5.4-3.6-8-6.6-8-10a4.2 4.2 0 0 1 8-1.8 4.2 4.2 0 0 1 8 1.8c0 3.4-2.6 6.4-8 10z';

const drawMedal = (ribbon: string, coin: string, mark: string, sign: string): Layers => [
  [ribbon, 'M14 28l-4 16 7-3 5 5 3-14zM34 28l4 16-7-3-5 5-3-14z'],
  [coin, 'M24 4a18 18 0 1 0 0 36 18 18 0 0 0 0-36z'],
  [mark, sign],
];

const drawGift = (box: string, lid: string, ribbon: string): Layers => [
  [box, 'M7 22h34v20a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3z'],
  [lid, 'M4 14h40v9H4z'],
  [ribbon, 'M20 14h8v31h-8zM24 14C16 14 11 11 12 6.500s9-2 12 7.500c3-9.500 11-12 12-7.500s-4 7.500-12 7.500z'],
];

const featureVariantConfig: FeatureVariants<Drawings> = {
  default: {
    assets: {
      normal: drawMedal('#007838', '#ffcf3f', '#ffffff', STAR),
      one_off_reward: drawGift('#96dc14', '#67b216', '#ffcf3f'),
    },
  },
  korvane: {
    assets: {
      normal: drawMedal('#b48ad6', '#6f3792', '#ffffff', HEART),
      one_off_reward: drawGift('#b48ad6', '#6f3792', '#ff9c5f'),
    },
  },
};

interface Props {
  type: keyof Drawings;
}

/** A medal for a new level, or a parcel for a gift, in the brand's colours. */
export const MilestoneDrawing = ({ type }: Props) => {
  const { assets } = useFeatureVariant({ variants: featureVariantConfig });
  return (
    <Svg viewBox="0 0 48 48" width={48} height={48} aria-hidden>
      {assets[type].map(([colour, path]) => (
        <Path key={path} d={path} fill={colour} />
      ))}
    </Svg>
  );
};
