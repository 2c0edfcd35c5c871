import { act, create, type ReactTestRenderer } from 'react-test-renderer';

type ScreenProps<Input> = { useIt: (input: Input) => void; input: Input };

const Screen = <Input,>({ useIt, input }: ScreenProps<Input>) => {
  useIt(input);
  return null;
};

/** Renders a component that calls the hook, for tests. Returns a function that renders it again with other input. */
export const renderHook = <Input,>(useIt: (input: Input) => void, first: NoInfer<Input>) => {
  let screen: ReactTestRenderer | undefined;
  act(() => {
    screen = create(<Screen useIt={useIt} input={first} />);
  });
  return (input: Input) => act(() => screen?.update(<Screen useIt={useIt} input={input} />));
};
