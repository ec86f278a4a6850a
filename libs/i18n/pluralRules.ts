/**
 * Hermes has no `Intl.PluralRules`; i18next then counts in every language as in English. Covers whole numbers in the
 * languages of translations/. Can go when Hermes brings its own.
 */
export class ShippedPluralRules {
  private readonly isFrench: boolean;

  constructor(locale: string) {
    this.isFrench = locale.startsWith('fr');
  }

  select(count: number) {
    return count === 1 || (this.isFrench && count === 0) ? 'one' : 'other';
  }

  resolvedOptions() {
    return { pluralCategories: ['one', 'other'] };
  }
}

if (!Intl.PluralRules) Object.assign(Intl, { PluralRules: ShippedPluralRules });
