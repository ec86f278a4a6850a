/*
 * Defines the feature content that explains the climate scores, with Dutch default texts, and maps
 * each grade to its entry there. The strings in RECIPE_SCORES have to equal the keys under
 * climate, as the type only asks for a string and a typo would merely find no text.
 */
import type { FeatureContentDefinition } from '@bridge/remote-config/useFeatureContent';
import { settings } from '@bridge/settings';
import { SustainabilityGrade } from '@graphql';

/**
 * The scores share their title and link and differ in the description, which is rendered as HTML
 * and may hold tags or plain text.
 */
const createScore = (description: string) => ({
  title: 'Klimaatscores',
  description,
  url: settings.climateScoresPage,
  url_title: 'Lees hoe we onze scores berekenen.',
  is_hidden: false,
});

/** What the climate scores mean. The host has it in the customer's language; the scores come from the Netherlands. */
export const SustainabilityNudge: FeatureContentDefinition<'sustainability_nudge_content'> = {
  key: 'sustainability_nudge_content',
  defaultContent: {
    climate: {
      'climate-score-fair': createScore(
        '<p>Dit recept krijgt <b>score C</b>, omdat het de minst zuinige optie op het menu van deze week is.</p>',
      ),
      'climate-score-good': createScore(
        'Dit recept krijgt score B, omdat het meer CO₂e-uitstoot veroorzaakt dan recepten met score A, maar nog steeds minder dan andere opties op het menu van deze week.',
      ),
      'climate-score-superstar': createScore(
        'Dit recept krijgt score A, omdat het een van de meest CO₂e-besparende opties is op het menu van deze week.',
      ),
    },
  },
};

/** The score of each grade in that content. */
export const RECIPE_SCORES: Record<SustainabilityGrade, string> = {
  [SustainabilityGrade.Fair]: 'climate-score-fair',
  [SustainabilityGrade.Good]: 'climate-score-good',
  [SustainabilityGrade.Superstar]: 'climate-score-superstar',
};
