/*
 * Goes once round the tab bar, from the dashboard back to it, and checks after each tap whether
 * the bell can take the keyboard's focus.
 */
import { equal } from 'node:assert/strict';
import { journey } from './support/journey';

journey('walks the four tabs and comes back', { participant: 'anna' }, async app => {
  const seeScreen = (title: string) =>
    app.phone.getByRole('heading', { name: title, exact: true }).waitFor();

  await seeScreen('Dashboard');
  for (const tab of ['Portfolio', 'Transactions', 'Settings', 'Dashboard']) {
    await app.tap(tab);
    await seeScreen(tab);
    // The keyboard does not get to a tab in the background.
    const bell = app.phone.locator('[aria-label="Messages"]');
    await bell.focus();
    // False is expected on the first three rounds and true on the last.
    equal(await bell.evaluate(button => button.matches(':focus')), tab === 'Dashboard');
  }
});
