/*
 * Shows messages to read before the enrolment goes on, below a picture and a title, each with the
 * same icon beside it. It keeps no state: the caller provides the messages and the kind of icon,
 * and learns through onNext that the participant goes on. The button sits in the footer of the
 * scroll view, apart from the messages.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { strings } from '../../core/i18n/strings';
import infoIcon from '../../images/icon/icon-info.png';
import warningIcon from '../../images/icon/icon-warning-triangle.png';
import illustration from '../../images/illustrations/laptop_lady.png';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { Branding } from '../../ui/theme/colors';
import { PageTitle } from '../../ui/pages/PageTitle';
import { InFirstLine } from '../../ui/theme/InFirstLine';
import { ovTypography } from '../../ui/theme/typography';

/**
 * The automatic height sets aside the size that a bundled image brings along, so that the ratio
 * decides: 360 wide gives 180 high. The flex of the text makes a long message wrap in the space
 * beside the icon.
 */
const styles = StyleSheet.create({
  illustration: { aspectRatio: 2, height: 'auto', width: '100%' },
  content: { gap: 24, padding: 16 },
  title: ovTypography('H5'),
  message: { flexDirection: 'row', gap: 16 },
  icon: { height: 16, width: 16 },
  text: { flex: 1 },
});

/**
 * An entry is spread onto Image as it is, so its keys must be names of Image props. A further kind
 * has to be added to the union as well as to the object; the icon prop then accepts it by itself.
 */
const ICONS: Readonly<
  Record<'INFORMATION' | 'WARNING', { source: ImageSourcePropType; tintColor: string }>
> = {
  INFORMATION: { source: infoIcon, tintColor: Branding.primary.base.background },
  WARNING: { source: warningIcon, tintColor: Branding.warning.dark.background },
};

type EnrolmentMessagesPageProps = {
  /**
   * The messages are placed in a View, so they must be elements such as Text: React Native does
   * not allow bare strings there. Rows are keyed by position, which suits a list that keeps its
   * order. An empty list leaves the picture, the title and the button.
   */
  readonly messages: readonly ReactNode[];
  readonly icon: keyof typeof ICONS;
  readonly onNext: () => void;
};

/** What the participant should know first. */
export const EnrolmentMessagesPage = ({ messages, icon, onNext }: EnrolmentMessagesPageProps) => (
  <OvOuterScrollView
    backgroundColor={Branding.base.background}
    footer={
      <Footer>
        <PrimaryButton
          onPress={onNext}
          testID="enrolmentMessagesNextButton"
          text={strings.button_next}
        />
      </Footer>
    }
  >
    <Image source={illustration} style={styles.illustration} />
    <View style={styles.content}>
      <PageTitle style={styles.title}>{strings.ptpm_enrolment_messages_screen_title}</PageTitle>
      {messages.map((message, index) => (
        <View key={`enrollment_message_${index}`} style={styles.message}>
          <InFirstLine of="Body">
            <Image {...ICONS[icon]} style={styles.icon} />
          </InFirstLine>
          <View style={styles.text}>{message}</View>
        </View>
      ))}
    </View>
  </OvOuterScrollView>
);
