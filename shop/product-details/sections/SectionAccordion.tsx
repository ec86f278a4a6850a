import { Accordion } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactNode } from 'react';

/** Whether a list or a text has anything to show. */
export const shouldShowSection = (content: ArrayLike<unknown> | null | undefined): boolean => Boolean(content?.length);

/** What the long lists of a product are called. */
export const useSectionHeadlines = () => {
  const { translateRaw } = useT9n('recipe-detail');
  return {
    ingredients: translateRaw('recipe-detail.ingredients'),
    pantryIngredients: translateRaw('recipe-detail.ingredients.not-included'),
    nutrition: translateRaw('recipe-detail.nutrition-values'),
    utensils: translateRaw('recipe-detail.utensils'),
    instructions: translateRaw('recipe-detail.instructions'),
  };
};

interface AccordionSection {
  headline: string;
  /** False for a section without content, which is left out. */
  isShown: boolean;
  content: ReactNode;
}

interface Props {
  sections: readonly AccordionSection[];
  /** Counted among the sections that are shown. */
  initialExpandedIndex?: number;
  /** Called for the section that the customer presses, not for another one that closes because of it. */
  onToggle?: (headline: string, isExpanded: boolean) => void;
}

/** The long lists of a product, of which one at most is open. */
export const SectionAccordion = ({ sections, initialExpandedIndex, onToggle }: Props) => (
  <Accordion.Group initialExpandedIndex={initialExpandedIndex} withDivider>
    {sections
      .filter(({ isShown }) => isShown)
      .map(({ headline, content }) => (
        <Accordion
          key={headline}
          headline={headline}
          chevronPlacement="right"
          onStateChange={(isExpanded) => onToggle?.(headline, isExpanded)}
        >
          {content}
        </Accordion>
      ))}
  </Accordion.Group>
);
