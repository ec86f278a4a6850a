import { DynamicScreenFeatureContentKeys } from '@bridge/remote-config/contentKeys';
import type { FeatureContent } from '@bridge/remote-config/contentSchemas';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { BenefitType } from './benefitType';
import { CampaignType } from './campaigns';
import type { WalletBenefit } from './WalletBenefit';

const redirectionContent = { key: DynamicScreenFeatureContentKeys.BENEFITS_REDIRECTION_CONFIG, defaultContent: {} };

type Redirections = Partial<FeatureContent<typeof redirectionContent.key>>;

/** The subcategory in which each loyalty reward can be spent. The host's remote content may name others. */
const subcategories: Redirections = {
  [CampaignType.DEFAULT]: { subcategory: '' },
  [CampaignType.DESSERT]: { subcategory: 'desserts-snacks' },
  [CampaignType.BREAKFAST]: { subcategory: 'breakfast-addons' },
  [CampaignType.CPJ]: { subcategory: 'cpj' },
  [CampaignType.SHAKES]: { subcategory: 'shakes' },
};

interface Reward {
  campaignType?: string;
  applicableTo: string;
}

const findSubcategory = (content: Redirections | undefined, { campaignType, applicableTo }: Reward) => {
  if (!campaignType || applicableTo !== 'addons') return null;
  return content?.[campaignType]?.subcategory ?? subcategories[campaignType]?.subcategory ?? null;
};

/** Tells in which add-on subcategory a loyalty reward can be spent; nothing for every other benefit. */
export const useCampaignRedirectionConfig = () => {
  const { data: content } = useFeatureContent(redirectionContent);
  return {
    getSubcategoryRedirectionFromCampaignType: (item: Reward & { type: BenefitType }) =>
      item.type === BenefitType.LOYALTY ? findSubcategory(content, item) : null,
    getSubcategoryRedirectionFromTransformBenefit: (benefit: Reward & Pick<WalletBenefit, 'source'>) =>
      benefit.source === 'loyalty' ? findSubcategory(content, benefit) : null,
  };
};
