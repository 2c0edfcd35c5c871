import type { CategoryTagsResponse } from '@/api/categories/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { parseIds } from '@/catalogue/filters/filtersQuery';
import { TagChip } from './TagChip';
import { toggleTag } from './toggleTag';

export type TagsProps = {
  tags: NonNullable<CategoryTagsResponse['data']>;
  /** Tag ids, joined by "," as in the listing's filter. */
  chosen: string | undefined;
  onChange: (tags: string[]) => void;
};

/** The chip "Recommended", which chooses no tag, followed by the tags. */
export const TagChips = ({ tags, chosen, onChange, place }: TagsProps & { place: 'strip' | 'grid' }) => {
  const { i18n } = useI18n();
  const ids = parseIds(chosen);
  return (
    <>
      <TagChip
        text={i18n.t('texts.recommend')}
        isRecommended
        isChosen={ids.length === 0}
        place={place}
        onPress={() => onChange([])}
      />
      {tags.map(({ id, attributes: { name, background_color, image } }) => (
        <TagChip
          key={id}
          text={name}
          color={background_color}
          image={image}
          isChosen={ids.includes(String(id))}
          place={place}
          onPress={() => onChange(toggleTag(chosen, String(id)))}
        />
      ))}
    </>
  );
};
