import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { json, signIn, startTestService } from '../../../core/net/testService';
import { strings } from '../../../core/i18n/strings';
import { createTestStore } from '../../../start/testStore';
import { TintedRefreshControl } from '../../../ui/pages/TintedRefreshControl';
import type { TxListItem } from '../list-item/txListItem';
import { TxHistoryDetailSotScreen } from './TxHistoryDetailSotScreen';

const navigation = {} as Parameters<typeof TxHistoryDetailSotScreen>[0]['navigation'];

const open = (
  keys: { readonly isotGroupPK?: string; readonly bsotPK?: string },
  txListItem: TxListItem | null,
) => {
  const props = {
    isotGroupPK: undefined,
    bsotPK: undefined,
    ...keys,
    allowNavToStockCertificate: false,
    txListItem,
    titleOverride: undefined,
  };
  return render(
    <Provider store={createTestStore()}>
      <TxHistoryDetailSotScreen
        navigation={navigation}
        route={{ name: 'route', params: { props } }}
      />
    </Provider>,
  );
};

const listItem: TxListItem = { txApiType: 'BSOT', txNoun: 'Release', referenceNumber: '4711' };

const block = {
  maxFractionalDigitsForNumberFP: null,
  rows: [{ rowType: 'DATA', labelText: 'Shares', valueNumberFP: '1.9', valueMoney: null }],
};

test('a release opened from the portfolio is asked for, apologised for and asked for again', async () => {
  signIn();
  let status = 422;
  const { requests } = startTestService(() =>
    json(status, { txApiType: 'BSOT', listItem, grants: null, txBreakdown: { blocks: [block] } }),
  );
  open({ bsotPK: 'a/7' }, null);

  expect(await screen.findByText(strings.dashboard_no_holdings_error_title)).toBeOnTheScreen();
  status = 200;
  act(() => {
    screen.UNSAFE_getByType(TintedRefreshControl).props.onRefresh();
  });

  expect(await screen.findByText('4711')).toBeOnTheScreen();
  expect(screen.getByText('1')).toBeOnTheScreen();
  expect(requests.map(({ path }) => path)).toEqual(Array(2).fill('ov-ptpapi/v1/bsots/a%2F7'));
});
