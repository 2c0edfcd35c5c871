import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { SearchValues } from '@/elements/inputs/SearchRow';

/** Suggestions are loaded once the user has stopped typing for this long. */
const SEARCH_DELAY_MS = 500;
/** The results page covers this one by then. */
const COVERED_AFTER_MS = 450;

/**
 * The text in the search field, which is also a parameter of the route. Changes reach the route with a delay, and only the last
 * one counts: a press cancels the update for text that was typed just before. If the parameter is changed elsewhere, the field
 * follows.
 */
export const useSearchText = (routeText: string, writeRoute: (text: string) => void) => {
  const form = useForm<SearchValues>({ defaultValues: { text: routeText } });
  const written = useRef(routeText);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const fill = (text: string) => {
    clearTimeout(waiting.current);
    written.current = text;
    form.setValue('text', text);
  };
  const show = (text: string) => {
    fill(text);
    writeRoute(text);
  };
  const showLater = (text: string, milliseconds: number) => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => show(text), milliseconds);
  };

  const follow = useEffectEvent((text: string) => {
    if (text !== written.current) fill(text);
  });
  useEffect(() => follow(routeText), [routeText]);

  // If the user is back before the results have covered the page, the field keeps its text.
  useFocusEffect(() => clearTimeout(waiting.current));
  useEffect(() => () => clearTimeout(waiting.current), []);

  return {
    form,
    type: (text: string) => showLater(text, SEARCH_DELAY_MS),
    show,
    showWhenCovered: (text: string) => showLater(text, COVERED_AFTER_MS),
  };
};
