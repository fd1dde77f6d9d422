/*
 * Draws the two banners about linked CSO and NQ grants, one for grants that are still restricted
 * and one for those that have become available. Both use the same private frame, so they differ
 * only in icon, text and what stands below it. Neither checks the quantities: whoever shows a
 * banner decides that its message holds.
 */
import { Image, type ImageSourcePropType, Text, View } from 'react-native';
import type { ReactNode } from 'react';

import { strings } from '../../../core/i18n/strings';
import { formatJsonLocalDate } from '../../../core/values/formatDates';
import { getFirstValidString } from '../../../core/values/texts';
import checkedCircle from '../../../images/icon/circleCheckmark.png';
import warningTriangle from '../../../images/icon/icon-warning-triangle.png';
import { BulletPointArray } from '../../../ui/rows/bulletPoints';
import { TxStyles } from '../../framework/TxStyles';
import type { LinkedCsoNqPair } from '../linkedGrants';

type CsoNqBannerProps = {
  readonly icon: ImageSourcePropType;
  readonly text: string;
  /**
   * Stands below the text in the same column, and may be left out.
   */
  readonly children?: ReactNode;
};

const CsoNqBanner = ({ icon, text, children }: CsoNqBannerProps) => (
  <View style={[TxStyles.csoNqBannerContainer, TxStyles.csoBannerRow]}>
    <View style={TxStyles.csoIconContainer}>
      <Image source={icon} style={TxStyles.csoIcon} />
    </View>
    <View style={TxStyles.csoBannerContent}>
      <Text style={TxStyles.csoBannerText}>{text}</Text>
      {children}
    </View>
  </View>
);

/** Names the grants that have to be exercised in full before those that are linked to them. */
export const TxCsoGrantRestrictedBanner = ({
  linkedCsoNqPairs,
}: {
  /**
   * Only the CSO side of each pair is read, as that is the grant the user has to act on. Its
   * number stands in where it has no usable name.
   */
  readonly linkedCsoNqPairs: readonly LinkedCsoNqPair[];
}) => (
  <CsoNqBanner icon={warningTriangle} text={strings.isotCreate_csoBannerRestrictedMessage}>
    <BulletPointArray
      input={linkedCsoNqPairs.map(
        ({ csoGrant: { grantDate, grantName, grantNumber } }) =>
          `${formatJsonLocalDate(grantDate)} - ${getFirstValidString(grantName, grantNumber)}`,
      )}
    />
  </CsoNqBanner>
);

/**
 * Takes no pairs because its message names no grants.
 */
export const TxCsoNqUnlockedBanner = () => (
  <CsoNqBanner icon={checkedCircle} text={strings.isotCreate_csoNqBanner_unlocked} />
);
