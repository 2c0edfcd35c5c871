import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm } from 'react-hook-form';
import type { SearchValues } from '@/elements/inputs/SearchRow';

/** How long nobody must have typed before suggestions are asked for. */
const SEARCH_DELAY_MS = 500;
/** By then the results have covered the page. */
const COVERED_AFTER_MS = 450;

/**
 * The typed text, and the route's, which follows it. The route is written by others, too: then the field shows their
 * text. One wish waits at a time, the last one: what was typed before a press doesn't come back after it.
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

  // Whoever is back already doesn't wait for the results to cover the page.
  useFocusEffect(() => clearTimeout(waiting.current));
  useEffect(() => () => clearTimeout(waiting.current), []);

  return {
    form,
    type: (text: string) => showLater(text, SEARCH_DELAY_MS),
    show,
    showWhenCovered: (text: string) => showLater(text, COVERED_AFTER_MS),
  };
};
