import { Text, View } from 'react-native';

import { strings } from '../../../core/i18n/strings';
import { TxStyles } from '../../framework/TxStyles';

/** How many shares have to be sold at the market is reckoned with a lower price. */
export const VolatilityWarning = () => (
  <View style={TxStyles.smallFootnote}>
    <Text style={TxStyles.smallFootnoteText}>
      {strings.isotCreate_sellToCoverOrderQuantity_volatilityWarning}
    </Text>
  </View>
);
