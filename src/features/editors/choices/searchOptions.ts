import type { Option } from '../options';

interface Search {
  search: string;
  filter: string;
  stored: readonly unknown[];
}

/** The options that a multi-select shows. A search or filter counts from two characters on. */
export function searchOptions(
  options: Option<string>[],
  { search, filter, stored }: Search,
): Option<string>[] {
  const isFound = ({ value, text, group }: Option<string>) =>
    value.includes(search) || (group === undefined ? text?.includes(search) : stored.includes(value));
  return options.filter(
    (option) =>
      typeof option.value === 'string' &&
      option.value !== '' &&
      (search.length < 2 || isFound(option)) &&
      (filter.length < 2 || option.value.includes(filter)),
  );
}
