import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { strings } from '../../core/i18n/strings';
import { dismissModal, type NavigationHandle } from '../../core/navigation/navigation';
import { PrimaryButton } from '../../ui/buttons/buttonVariants';
import { LightPageStatusBar } from '../../ui/navigation/LightPageStatusBar';
import { Footer } from '../../ui/pages/Footer';
import { OvOuterScrollView } from '../../ui/pages/OvOuterScrollView';
import { PageTitle } from '../../ui/pages/PageTitle';
import { Colors } from '../../ui/theme/colors';
import { tID } from '../../ui/theme/testIds';
import { ovTypography } from '../../ui/theme/typography';

const styles = StyleSheet.create({
  wideImage: { height: 'auto', width: '100%' },
  image: { alignSelf: 'center' },
  texts: { gap: 8, padding: 16, paddingTop: 24 },
  title: { ...ovTypography('H5'), textAlign: 'center' },
  message: { ...ovTypography('Body'), textAlign: 'center' },
});

type OutcomePageProps = {
  readonly navigation: NavigationHandle;
  readonly image: ImageSourcePropType | false;
  /** Of an image that is as wide as the page; others keep their size. */
  readonly aspectRatio?: number;
  readonly title?: string;
  readonly children: ReactNode;
  readonly testIDs?: { readonly message: string; readonly done: string };
};

/** Says what has come of it, and closes the plan. */
export const OutcomePage = ({
  navigation,
  image,
  aspectRatio,
  title,
  children,
  testIDs,
}: OutcomePageProps) => {
  const { top } = useSafeAreaInsets();
  // Something is read first in any case.
  const Message = title ? Text : PageTitle;

  return (
    <>
      <LightPageStatusBar />
      <OvOuterScrollView
        backgroundColor={Colors.contentBackground}
        contentContainerStyle={{ paddingTop: 24 + top }}
        footer={
          <Footer>
            <PrimaryButton
              onPress={() => dismissModal(navigation)}
              testID={testIDs?.done}
              text={strings.button_done}
            />
          </Footer>
        }
      >
        {image && (
          <Image
            source={image}
            style={aspectRatio === undefined ? styles.image : [styles.wideImage, { aspectRatio }]}
          />
        )}
        <View style={styles.texts}>
          {title && <PageTitle style={styles.title}>{title}</PageTitle>}
          <Message style={styles.message} testID={tID(testIDs?.message)}>
            {children}
          </Message>
        </View>
      </OvOuterScrollView>
    </>
  );
};
