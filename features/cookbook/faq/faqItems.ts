/** In the order in which they are shown. The English stands in for brands that have no texts for the cookbook. */
export const FAQ_ITEMS = [
  {
    question: 'social-recipe-bridge.faq.question-1',
    answer: 'social-recipe-bridge.faq.answer-1',
    english: {
      question: 'How do I save or share a recipe to this app?',
      answer: 'Tap the Share icon.\nChoose this app from the list.\nThe app will save the recipe to your cookbook.',
    },
  },
  {
    question: 'social-recipe-bridge.faq.question-2',
    answer: 'social-recipe-bridge.faq.answer-2',
    english: {
      question: 'Where do I find my saved recipes?',
      answer: 'All your saved recipes live in your cookbook.\nOpen it with the Bookmark icon.',
    },
  },
  {
    question: 'social-recipe-bridge.faq.question-3',
    answer: 'social-recipe-bridge.faq.answer-3',
    english: {
      question: 'How do I remove a recipe?',
      answer: 'Open your cookbook.\nTap the Bookmark icon on the recipe that you want to remove, and confirm.',
    },
  },
] as const;
