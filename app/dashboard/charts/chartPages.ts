import { strings } from '../../core/i18n/strings';

/** What stands above the chart while nothing in it is selected. */
export const getSubtitleFor = (index: number): string => {
  switch (index) {
    case 0:
      return strings.dashboard_total_value_subtitle;
    case 1:
      return strings.dashboard_hero_subtitle_value_over_time;
    default:
      return strings.dashboard_hero_subtitle_value_by_type;
  }
};

/** As the analytics know the chart. */
export const chartNameFor = (index: number): string => {
  switch (index) {
    case 0:
      return 'Pie Chart';
    case 1:
      return 'Yearly Breakdown Chart';
    default:
      return 'Portfolio Breakdown Chart';
  }
};
