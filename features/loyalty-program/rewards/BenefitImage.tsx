import addOns from '@assets/loyalty-program/add-ons.webp';
import boxDiscount from '@assets/loyalty-program/box-discount.webp';
import freeBreakfast from '@assets/loyalty-program/free-breakfast.webp';
import freeDessert from '@assets/loyalty-program/free-dessert.webp';
import freeJuice from '@assets/loyalty-program/free-juice.webp';
import freeShakes from '@assets/loyalty-program/free-shakes.webp';
import freeShipping from '@assets/loyalty-program/free-shipping.webp';
import notLoading from '@assets/loyalty-program/not-loading.webp';
import premiumMeals from '@assets/loyalty-program/premium-meals.webp';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export enum RewardCardType {
  FREE_SHIPPING = 'free-shipping',
  FREE_BREAKFAST = 'free-breakfast',
  FREE_DESSERT = 'free-dessert',
  FREE_SHAKE = 'free-shakes',
  FREE_JUICE = 'free_juice',
  PREMIUM_MEALS = 'premium-meals',
  ADD_ON = 'add-ons',
  BOX_DISCOUNT = 'box-discount',
  ERROR = 'not-loading',
}

const pictures: Record<RewardCardType, ImageSourcePropType> = {
  [RewardCardType.FREE_SHIPPING]: freeShipping,
  [RewardCardType.FREE_BREAKFAST]: freeBreakfast,
  [RewardCardType.FREE_DESSERT]: freeDessert,
  [RewardCardType.FREE_SHAKE]: freeShakes,
  [RewardCardType.FREE_JUICE]: freeJuice,
  [RewardCardType.PREMIUM_MEALS]: premiumMeals,
  [RewardCardType.ADD_ON]: addOns,
  [RewardCardType.BOX_DISCOUNT]: boxDiscount,
  [RewardCardType.ERROR]: notLoading,
};

export const BenefitImage = ({ type, style }: { type: RewardCardType; style?: StyleProp<ImageStyle> }) => (
  <Image source={pictures[type]} style={style} aria-hidden accessibilityIgnoresInvertColors />
);
