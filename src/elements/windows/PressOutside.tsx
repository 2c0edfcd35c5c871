import { createContext, type ReactNode, use, useEffect, useEffectEvent, useId, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/**
 * Finds out which `PressOutside` a press has missed. React Native asks all views around the press, from the outermost to the
 * innermost: those that contain it claim it, and afterwards the others are notified.
 */
const createPressWatch = () => {
  const watchers = new Map<string, () => void>();
  let untouched = new Set<string>();
  return {
    add: (id: string, notify: () => void) => {
      watchers.set(id, notify);
      return () => {
        watchers.delete(id);
      };
    },
    begin: () => {
      untouched = new Set(watchers.keys());
      queueMicrotask(() => {
        for (const id of untouched) watchers.get(id)?.();
      });
    },
    claim: (id: string) => untouched.delete(id),
    claimForAll: () => untouched.clear(),
  };
};

const PressWatch = createContext(createPressWatch());

/** Goes around the whole app, and sees where each press starts, whichever view handles it. */
export const PressOutsideProvider = ({ children }: { children: ReactNode }) => {
  const [watch] = useState(createPressWatch);
  const begin = () => {
    watch.begin();
    return false;
  };
  return (
    <PressWatch value={watch}>
      <View style={{ flex: 1 }} onStartShouldSetResponderCapture={begin}>
        {children}
      </View>
    </PressWatch>
  );
};

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Calls `onPressOutside` for presses anywhere else, while it is `active`. */
export const PressOutside = ({
  active,
  onPressOutside,
  ...view
}: Props & { active: boolean; onPressOutside: () => void }) => {
  const watch = use(PressWatch);
  const id = useId();
  const notify = useEffectEvent(onPressOutside);
  useEffect(() => (active ? watch.add(id, () => notify()) : undefined), [active, watch, id]);

  const claim = () => {
    watch.claim(id);
    return false;
  };
  return <View {...view} onStartShouldSetResponderCapture={claim} />;
};

/** A layer over the page, such as an open list: presses on it don't count as outside of anything. */
export const PressInside = (view: Props) => {
  const watch = use(PressWatch);
  const claim = () => {
    watch.claimForAll();
    return false;
  };
  return <View {...view} onStartShouldSetResponderCapture={claim} />;
};
