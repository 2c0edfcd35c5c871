import type { Lookup } from '@/base/texts/lookup';
import type { TextKey } from '@/base/texts/table';
import type { Choice, TransformOption } from './TransformFeatureConfig';

/** A choice as the service takes it: one of the options, else the `fallback`. */
export const optionOf =
  <Value extends string>(options: readonly { value: Value }[], fallback: NoInfer<Value>) =>
  (choice: Choice): Value =>
    options.find(({ value }) => value === choice)?.value ?? fallback;

/** Names a choice by its option; one that no option has is called like the `fallback`. */
export const labelOf =
  <Option extends TransformOption>(
    options: readonly Option[],
    fallback: string,
    key: (option: Option) => TextKey | undefined = ({ labelKey }) => labelKey,
  ) =>
  (choice: Choice, i18n: Lookup) => {
    const option = options.find(({ value }) => value === choice) ?? options.find(({ value }) => value === fallback);
    const text = option && key(option);
    return text ? i18n.t(text) : '';
  };
