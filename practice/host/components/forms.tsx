/*
 * Puts a fillable form on a framed page, so that fields, scrolling and a footer can be tried
 * together. Typed texts are held in one record keyed by label, and pressing the button only
 * changes its own text; nothing is sent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Footer } from '../../../app/ui/pages/Footer';
import { InputField } from '../../../app/ui/inputs/InputField';
import { OvOuterScrollView } from '../../../app/ui/pages/OvOuterScrollView';
import { PrimaryButton } from '../../../app/ui/buttons/buttonVariants';
import { Colors } from '../../../app/ui/theme/colors';
import type { ExhibitGroup } from './exhibits';
import { ScreenFrame } from './ScreenFrame';

/**
 * Labels must differ from each other and from Remarks, because each serves both as React key and
 * as key in the record.
 */
const LABELS = ['Account holder', 'Bank', 'Street', 'City', 'Postal code', 'Account number'];

const Form = () => {
  const [texts, setTexts] = useState<Readonly<Record<string, string>>>({});
  const [isSent, setIsSent] = useState(false);
  // Called as a function, not mounted as a component: a component type made anew in each render
  // would remount the inputs on every keystroke and lose the focus.
  const field = (label: string, multiline = false) => (
    <InputField
      key={label}
      label={label}
      multiline={multiline}
      onChangeText={text => setTexts({ ...texts, [label]: text })}
      value={texts[label]}
    />
  );

  return (
    <OvOuterScrollView
      backgroundColor={Colors.contentBackground}
      footer={
        <Footer>
          <PrimaryButton onPress={() => setIsSent(true)} text={isSent ? 'Sent' : 'Send'} />
        </Footer>
      }
    >
      <View style={{ gap: 16, padding: 16 }}>
        {LABELS.map(label => field(label))}
        {field('Remarks', true)}
      </View>
    </OvOuterScrollView>
  );
};

export const forms: ExhibitGroup = {
  title: 'Forms',
  exhibits: [
    {
      title: 'OvOuterScrollView with fields and a Footer',
      element: (
        <ScreenFrame>
          <Form />
        </ScreenFrame>
      ),
    },
  ],
};
