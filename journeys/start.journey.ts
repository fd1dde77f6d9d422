import { journey } from './support/journey';

journey('starts with the tab of the dashboard', { participant: 'anna' }, async app => {
  await app.see('Dashboard');
});
