import { Image, Text, View } from 'react-native';

import { strings } from '../../../../core/i18n/strings';
import checkedCircle from '../../../../images/icon/circleCheckmark.png';
import emptyCircle from '../../../../images/icon/circleOutline.png';
import { OvTouchFeedback } from '../../../../ui/components/OvTouchFeedback';
import { Colors } from '../../../../ui/theme/colors';
import type { SotOriginKey } from '../../../framework/workflowRoutes';
import { TxStyles } from '../../../framework/TxStyles';
import type { BsotElectable } from '../bsotElectionRecords';
import { sotOriginKeyArrayIncludes } from '../bsotElectionRules';
import { BsotElectionElectableList } from './BsotElectionElectableList';

type BsotElectionSotOriginChooseComponentProps = {
  readonly electables: readonly BsotElectable[];
  readonly selectedSotOriginKeys: readonly SotOriginKey[];
  readonly onChange: (keys: readonly SotOriginKey[]) => void;
};

/** Asks what to elect for. The first choice decides what can be added to it. */
export const BsotElectionSotOriginChooseComponent = ({
  electables,
  selectedSotOriginKeys,
  onChange,
}: BsotElectionSotOriginChooseComponentProps) => {
  const isSelected = ({ sotOriginKey }: BsotElectable) =>
    sotOriginKeyArrayIncludes(selectedSotOriginKeys, sotOriginKey);
  const together = electables.find(isSelected)?.multiSelectKey;

  const toggle = (pressed: BsotElectable) =>
    onChange(
      electables
        .filter(electable => isSelected(electable) !== (electable === pressed))
        .map(({ sotOriginKey }) => sotOriginKey),
    );

  return (
    <View style={TxStyles.choicesContainer}>
      <View style={TxStyles.headerRow}>
        <Text accessibilityRole="header" style={TxStyles.headerText}>
          {strings.bsotElection_sotOriginChoose_message}
        </Text>
      </View>
      <BsotElectionElectableList
        electables={electables}
        renderItem={(electable, description) => {
          const isSelectable = !together || electable.multiSelectKey === together;
          const checked = isSelected(electable);
          return (
            <OvTouchFeedback
              accessibilityRole="checkbox"
              accessibilityState={{ checked, disabled: !isSelectable }}
              disabled={!isSelectable}
              onPress={() => toggle(electable)}
              pressColor={Colors.touchableUnderlayColor}
            >
              <View
                style={[
                  TxStyles.choiceContainer,
                  !isSelectable && TxStyles.choiceContainerNotSelectable,
                ]}
              >
                <View style={TxStyles.choiceCheckboxContainer}>
                  {isSelectable && (
                    <Image
                      source={checked ? checkedCircle : emptyCircle}
                      style={TxStyles.choiceCheckboxImage}
                      tintColor={checked ? Colors.buttonTintColor : Colors.bodyTextLightGray}
                    />
                  )}
                </View>
                <View style={{ flex: 1 }}>{description}</View>
              </View>
            </OvTouchFeedback>
          );
        }}
      />
    </View>
  );
};
