import { ButtonFilterCheckbox } from '@/elements/inputs/ButtonFilterCheckbox';
import { PlainList } from '@/elements/lists/PlainList';
import { parseIds, toggleId } from './filtersQuery';
import type { FilterOption } from './othersTabs';

type Props = {
  options: FilterOption[];
  /** Comma-separated ids. */
  chosen?: string;
  /** The options are numbers of stars. */
  isRating?: boolean;
  onChange: (ids: string[]) => void;
};

export const FilterOptionsList = ({ options, chosen, isRating = false, onChange }: Props) => {
  const ids = parseIds(chosen);
  return (
    <PlainList
      data={options}
      extraData={chosen}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: { id, name } }) => (
        <ButtonFilterCheckbox
          {...(isRating ? { rate: Number(name) } : { text: name })}
          // The names of a brand's branches differ only at the end.
          textNumberOfLines={2}
          checked={ids.includes(String(id))}
          onPress={() => onChange(toggleId(chosen, id))}
        />
      )}
      keyboardDismissMode="on-drag"
      style={{ flexGrow: 0, flexShrink: 1 }}
    />
  );
};
