/*
 * Renders the page of an exercise or release, together with the right side of its header, against
 * a test service and checks what is seen after a first load and after a refresh. Sign-in and the
 * service come first, because opening the screen already sends a request. The tests keep the
 * answer in a variable, so changing it and calling refresh plays a record that has changed on the
 * server.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { json, signIn, startTestService } from '../../../core/net/testService';
import { strings } from '../../../core/i18n/strings';
import { createTestStore } from '../../../start/testStore';
import { PageRefreshControl } from '../../../ui/pages/PageRefreshControl';
import type { TxListItem } from '../list-item/txListItem';
import { getTransactionDetailsHeader } from './transactionHeader';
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
  const route = { name: 'route', params: { props } };
  return render(
    <Provider store={createTestStore()}>
      {getTransactionDetailsHeader({ route }).headerRight?.({ canGoBack: true })}
      <TxHistoryDetailSotScreen navigation={navigation} route={route} />
    </Provider>,
  );
};

const refresh = () =>
  act(() => {
    // Calls the handler directly in place of a pull gesture. The answer arrives later, so a test
    // must await a findBy query before it judges the result.
    screen.UNSAFE_getByType(PageRefreshControl).props.onRefresh();
  });

const listItem: TxListItem = { txApiType: 'BSOT', txNoun: 'Release', referenceNumber: '4711' };

/**
 * With no limit of digits given, 1.9 shares come out as 1: the fraction is cut off, not rounded up
 * to 2.
 */
const block = {
  maxFractionalDigitsForNumberFP: null,
  rows: [{ rowType: 'DATA', labelText: 'Shares', valueNumberFP: '1.9', valueMoney: null }],
};

test('a release opened from the portfolio is asked for, apologised for and asked for again', async () => {
  signIn();
  let status = 422;
  // The callback reads status anew for each request, so the first gets 422 and the one after
  // refresh gets 200.
  const { requests } = startTestService(() =>
    json(status, { txApiType: 'BSOT', listItem, grants: null, txBreakdown: { blocks: [block] } }),
  );
  open({ bsotPK: 'a/7' }, null);

  expect(await screen.findByText(strings.dashboard_no_holdings_error_title)).toBeOnTheScreen();
  status = 200;
  refresh();

  expect(await screen.findByText('4711')).toBeOnTheScreen();
  expect(screen.getByText('1')).toBeOnTheScreen();
  // One request is the first load, the other the refresh. The slash in a/7 is escaped as %2F,
  // which keeps the key one segment of the path.
  expect(requests.map(({ path }) => path)).toEqual(Array(2).fill('ov-ptpapi/v1/bsots/a%2F7'));
});

test('nothing is offered to be changed of an order that has been filled meanwhile', async () => {
  const exercise = { txApiType: 'ISOT', isotGroupPK: '7', txNoun: 'Exercise' } as const;
  const pending = { ...exercise, changeTypesAllowed: ['CHANGE_ORDER', 'CANCEL_ORDER'] } as const;
  signIn();
  let newest: TxListItem = { ...pending, referenceNumber: '1' };
  startTestService(() => json(200, { txApiType: 'ISOT', listItem: newest }));
  open({ isotGroupPK: '7' }, pending);
  await screen.findByText('1');
  expect(screen.getByText(strings.button_change)).toBeOnTheScreen();

  // The list item passed at opening still allows changes, so the button vanishes only if the
  // loaded one takes precedence. The new reference number shows when that record has arrived.
  newest = { ...exercise, referenceNumber: '2' };
  refresh();
  await screen.findByText('2');
  expect(screen.queryByText(strings.button_change)).toBeNull();
});
