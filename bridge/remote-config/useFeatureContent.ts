import { useQuery } from '@tanstack/react-query';
import { answerInTime } from '../answerInTime';
import { hostModule } from '../hostModule';
import { queryClient } from '../queryClient';

export const FEATURE_CONTENT_QUERY_KEY = ['featureContent'] as const;

export interface FeatureContentParameters {
  key: string;
  /** What the host may target content by. */
  attributes?: Record<string, unknown>;
}

export interface FeatureContentDefinition<Content> {
  key: string;
  defaultContent: Content;
}

const getQueryKey = (key: string) => [...FEATURE_CONTENT_QUERY_KEY, key];

interface StoredContent {
  content: unknown;
}

/** Never fails: what the host can't answer is stored as empty, and each reader shows its own default. */
export const fetchFeatureContent = async (parameters: FeatureContentParameters): Promise<StoredContent> => {
  const takeLate = (content: unknown) => queryClient.setQueryData(getQueryKey(parameters.key), { content });
  try {
    const request = hostModule('SharedModulesFeatureContent').getContent(parameters);
    return { content: (await answerInTime(request, takeLate)) ?? null };
  } catch (error) {
    console.error('Error fetching feature content:', error);
    return { content: null };
  }
};

/** The host's content for a key, read once per process and shared by everybody who asks for it. */
export const useFeatureContent = <Content>(
  { key, defaultContent }: FeatureContentDefinition<Content>,
  attributes?: Record<string, unknown>,
  options: { enabled?: boolean } = {},
) =>
  useQuery(
    {
      queryKey: getQueryKey(key),
      queryFn: () => fetchFeatureContent({ key, attributes }),
      select: ({ content }) => (content as Content | null | undefined) ?? defaultContent,
      ...options,
    },
    queryClient,
  );
