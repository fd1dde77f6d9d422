/*
 * Lays out the building blocks of lists and detail pages: key-value rows, badges, pressable rows,
 * choices, documents, cards and bullet points. The data is written in place and the press handlers
 * do nothing, so pressing a row shows its feedback but leads nowhere. Exhibits that need a page
 * around them stand in a ScreenFrame, many others in a Stack, and rows meant to span the full
 * width in a bare fragment.
 */
import { Text, View } from 'react-native';
import { Badge } from '../../../app/ui/rows/Badge';
import { BulletPointArray } from '../../../app/ui/rows/bulletPoints';
import { Card } from '../../../app/ui/rows/Card';
import { CardTitle } from '../../../app/ui/rows/CardTitle';
import { ChoiceListItem, ICON_TYPE_LOCK } from '../../../app/ui/rows/ChoiceListItem';
import { DocumentListItem } from '../../../app/ui/rows/DocumentListItem';
import { FlatListWithSeparator } from '../../../app/ui/rows/FlatListWithSeparator';
import { Footer } from '../../../app/ui/pages/Footer';
import { OvDisclosureIndicatorAppender } from '../../../app/ui/rows/OvDisclosureIndicatorAppender';
import { OvDisclosureRow } from '../../../app/ui/rows/OvDisclosureRow';
import { OvKeyValueHeaderRow } from '../../../app/ui/rows/OvKeyValueHeaderRow';
import { OvKeyValueRow } from '../../../app/ui/rows/OvKeyValueRow';
import { OvKeyValueSpacerRow } from '../../../app/ui/rows/OvKeyValueSpacerRow';
import { OvOuterScrollView } from '../../../app/ui/pages/OvOuterScrollView';
import { OvTouchFeedback } from '../../../app/ui/rows/OvTouchFeedback';
import { PrimaryButton } from '../../../app/ui/buttons/buttonVariants';
import { CommonStyles } from '../../../app/ui/theme/styles';
import { ovTypography } from '../../../app/ui/theme/typography';
import type { ExhibitGroup } from './exhibits';
import { ScreenFrame } from './ScreenFrame';
import { Stack } from './Stack';

/**
 * Long enough to compete with the value for the width of a row. Two of the key-value rows below
 * combine it with the same amount and differ only in preferLabelWrap, so comparing them shows what
 * that flag changes. A third has a disclosure indicator and no value, and a ChoiceListItem uses it
 * too. Shortening this text would take the point out of all four.
 */
const GERMAN_LABEL = 'Voraussichtliche Gesamtsteuerbelastung bei Ausübung';

/**
 * In the pressable list, the underlay callbacks are wired to the separators that the list hands to
 * renderItem: showing the underlay highlights the lines next to the pressed row, and hiding it
 * restores them. Without both, the lines would not follow the press. The list does not scroll by
 * itself, as it has just three rows. The documents run through four named types and then other,
 * which stands for a type without a name of its own; the type is also the key. In the card, the
 * single row drops its bottom border, as no row follows it.
 */
export const rows: ExhibitGroup = {
  title: 'Rows, lists and cards',
  exhibits: [
    {
      title: 'Key-value rows',
      element: (
        <>
          <OvKeyValueHeaderRow headerSmallSuffixText="(estimated)" headerText="Grant details" />
          <OvKeyValueRow leftText="Quantity" rightText="1,250" />
          <OvDisclosureRow leftText="Orders" onPress={() => undefined} rightText="2 open" />
          <OvKeyValueRow disclosureIndicator="invisible" leftText="Price" rightText="$123.45" />
          <OvKeyValueRow badgeLabel="NEW" disclosureIndicator="visible" leftText="Notifications" />
          <OvKeyValueRow
            leftText="Plan"
            rightText="Employee Share Purchase Plan of 2021, extended"
          />
          <OvKeyValueRow leftText={GERMAN_LABEL} rightText="EUR 1.234.567,89" />
          <OvKeyValueRow leftText={GERMAN_LABEL} preferLabelWrap rightText="EUR 1.234.567,89" />
          <OvKeyValueRow disclosureIndicator="visible" leftText={GERMAN_LABEL} />
          <OvKeyValueSpacerRow />
        </>
      ),
    },
    {
      title: 'Badge',
      element: (
        <Stack>
          <View style={{ flexDirection: 'row' }}>
            <Badge label="Action required" />
          </View>
        </Stack>
      ),
    },
    {
      title: 'Pressable rows (press them)',
      element: (
        <FlatListWithSeparator
          data={['Profile', 'Security', 'Documents']}
          renderItem={({ item, separators }) => (
            <OvTouchFeedback
              onHideUnderlay={separators.unhighlight}
              onPress={() => undefined}
              onShowUnderlay={separators.highlight}
            >
              <OvDisclosureIndicatorAppender
                indicatorStyle={{ paddingRight: 12 }}
                style={CommonStyles.txListItemContainer}
              >
                <Text style={ovTypography('Body')}>{item}</Text>
              </OvDisclosureIndicatorAppender>
            </OvTouchFeedback>
          )}
          scrollEnabled={false}
        />
      ),
    },
    {
      title: 'OvDisclosureIndicatorAppender in progress',
      element: (
        <Stack>
          <OvDisclosureIndicatorAppender showInProgress>
            <Text style={ovTypography('Body')}>Switching account</Text>
          </OvDisclosureIndicatorAppender>
        </Stack>
      ),
    },
    {
      title: 'ChoiceListItem',
      element: (
        <>
          <ChoiceListItem index={0} listItem="Change contribution" />
          <ChoiceListItem iconType={ICON_TYPE_LOCK} index={1} listItem="Locked until 1 March" />
          <ChoiceListItem index={2} listItem={GERMAN_LABEL} />
        </>
      ),
    },
    {
      title: 'DocumentListItem',
      element: (
        <Stack>
          {['pdf', 'docx', 'xlsx', 'pptx', 'other'].map(type => (
            <DocumentListItem
              key={type}
              name={`Terms and conditions (${type})`}
              onPress={() => undefined}
              type={type}
            />
          ))}
          <DocumentListItem isDisabled name="Disabled" type="pdf" />
          <DocumentListItem
            name="Allgemeine Teilnahmebedingungen des Belegschaftsaktienprogramms"
            type="pdf"
          />
        </Stack>
      ),
    },
    {
      title: 'Card on a page with a footer',
      element: (
        <ScreenFrame>
          <OvOuterScrollView
            footer={
              <Footer>
                <PrimaryButton text="Next" />
              </Footer>
            }
          >
            <Card>
              <CardTitle text="Upcoming events" textStyle={{ padding: 16 }} />
              <OvKeyValueRow
                leftText="Vesting"
                rightText="1 June"
                rowExtraStyle={{ borderBottomWidth: 0 }}
              />
            </Card>
            <Card>
              <CardTitle
                text="Voraussichtliche Kontobewegungen und Fälligkeiten"
                textStyle={{ padding: 16 }}
              />
            </Card>
          </OvOuterScrollView>
        </ScreenFrame>
      ),
    },
    {
      title: 'BulletPointArray',
      element: (
        <Stack>
          <BulletPointArray
            input={[
              'Short point',
              'You haven’t signed in with this device ever or in the past 6 months',
            ]}
          />
        </Stack>
      ),
    },
  ],
};
