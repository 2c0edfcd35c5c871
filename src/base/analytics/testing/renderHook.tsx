import { act, create, type ReactTestRenderer } from 'react-test-renderer';

type ScreenProps<Input> = { useIt: (input: Input) => void; input: Input };

const Screen = <Input,>({ useIt, input }: ScreenProps<Input>) => {
  useIt(input);
  return null;
};

/** For tests: opens a screen that runs the hook, and answers with what shows it other input. */
export const renderHook = <Input,>(useIt: (input: Input) => void, first: NoInfer<Input>) => {
  let screen: ReactTestRenderer | undefined;
  act(() => {
    screen = create(<Screen useIt={useIt} input={first} />);
  });
  return (input: Input) => act(() => screen?.update(<Screen useIt={useIt} input={input} />));
};
