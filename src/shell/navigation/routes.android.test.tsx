import { readdirSync } from 'node:fs';
import { screen } from '@testing-library/react-native';
import { passTime } from '@/ui/testing/phone';
import { launchApp } from '../testing/app';
import { STACK_ROUTES } from './tables/stackRoutes';

const ROUTES = readdirSync('src/routes', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.tsx') && !file.endsWith('_layout.tsx'))
  .map((file) => file.replace('.tsx', ''));

const pathOf = (route: string) => `/${route.replace('(tabs)/', '').replace('index', '').replace('[id]', 'unknown')}`;

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation(() => {}));

test('every route outside the tabs has its row, and with it a guard', () => {
  expect(ROUTES.filter((route) => !route.startsWith('(tabs)/') && !STACK_ROUTES[route])).toEqual([]);
});

test.each(ROUTES)('%s opens without an error, given no parameters and no connection', async (route) => {
  await launchApp({ path: pathOf(route) });
  await passTime(500);
  expect(screen.queryByTestId('router_error_message')?.children).toBeUndefined();
});
