import { act, create } from 'react-test-renderer';
import { ScrollView } from '../../ScrollView';
import { WHEEL_ROW, WheelColumn } from './WheelColumn';

jest.mock('../../ScrollView', () => ({ ScrollView: jest.fn(() => null) }));

test('a wheel goes back if its new value is refused', () => {
  jest.useFakeTimers();
  const options = [1, 2, 3].map((value) => ({ value, label: String(value) }));
  const refuse = jest.fn();
  act(() => {
    create(<WheelColumn label="Day" options={options} value={1} onChange={refuse} />);
  });
  const [{ ref, onScroll }] = jest.mocked(ScrollView).mock.lastCall ?? [{}];
  const scrollTo = jest.fn();
  Object.assign(ref ?? {}, { current: { scrollTo } });
  act(() => {
    onScroll?.({ nativeEvent: { contentOffset: { y: 2 * WHEEL_ROW } } } as never);
    jest.runAllTimers();
  });
  expect(refuse).toHaveBeenCalledWith(3);
  expect(scrollTo).toHaveBeenCalledWith({ y: 0, animated: false });
});
