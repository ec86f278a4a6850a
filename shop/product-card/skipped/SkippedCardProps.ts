import type { EditCardProps } from '../EditCardProps';
import type { QuickInfoItem } from '../getShoppableProductQuickInfo';

/** What a card of either size draws of a product in a week without a box. */
export interface SkippedCardProps
  extends Pick<
    EditCardProps,
    'data' | 'label' | 'showImageDimmed' | 'price' | 'numberOfServings' | 'isReadyToEat' | 'openProductDetails'
  > {
  quickInfoItems: readonly QuickInfoItem[];
}
