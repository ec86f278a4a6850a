import { TagFace, type TagFaceProps } from './tags/TagFace';
import { useProductTagConfigs } from './tags/useProductTagConfigs';

export const ProductTag = (props: TagFaceProps) => <TagFace {...props} {...useProductTagConfigs()} />;
