import { useT9n } from '@libs/i18n/useT9n';

/** In the order in which they are shown. */
export const useFaqItems = () => {
  const { translateRaw } = useT9n('social-recipe-bridge');
  return [
    {
      question: translateRaw(
        'social-recipe-bridge.faq.question-1',
        undefined,
        'How do I save or share a recipe to this app?',
      ),
      answer: translateRaw(
        'social-recipe-bridge.faq.answer-1',
        undefined,
        'Tap the Share icon.\nChoose this app from the list.\nThe app will save the recipe to your cookbook.',
      ),
    },
    {
      question: translateRaw('social-recipe-bridge.faq.question-2', undefined, 'Where do I find my saved recipes?'),
      answer: translateRaw(
        'social-recipe-bridge.faq.answer-2',
        undefined,
        'All your saved recipes live in your cookbook.',
      ),
    },
    {
      question: translateRaw('social-recipe-bridge.faq.question-3', undefined, 'How do I remove a recipe?'),
      answer: translateRaw(
        'social-recipe-bridge.faq.answer-3',
        undefined,
        'Open your cookbook.\nTap the Bookmark icon on the recipe that you want to remove, and confirm.',
      ),
    },
  ];
};
