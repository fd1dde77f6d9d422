/*
 * Loads the agreement as HTML, shows it with a checkbox and a button, and posts the acceptance.
 * The text is kept at module level between openings, while the tick, the problem and the busy
 * state belong to one opening. Pressing the button without the tick only shows a message; with it,
 * the post runs and success is reported to the parent, provided the page is still open.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '../../design-system/Button';
import { Checkbox } from '../../design-system/Checkbox';
import { ErrorBanner } from '../../design-system/ErrorBanner';
import { HtmlViewer } from '../../design-system/HtmlViewer';
import { LoadingSpinner } from '../../design-system/LoadingSpinner';
import type { Theme } from '../../design-system/Theme';
import { useStyles, useTheme } from '../../design-system/ThemeContext';
import { SafeAreaWrapper } from '../../ui/pages/SafeAreaWrapper';

/**
 * The text is read from this path, and the acceptance is posted to the same path with /decision
 * added.
 */
const AGREEMENT = '/nyse-exchange-agreement-login-requirement';

const buildStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: colors.contentBackground, flex: 1 },
    loading: { flex: 1, justifyContent: 'center' },
    content: { padding: spacing.xl },
    checkbox: { marginTop: spacing.m },
    button: { marginTop: 36 },
  });

interface NyseAgreementProps {
  readonly httpGet: (path: string) => Promise<Response>;
  readonly httpPost: (path: string) => Promise<Response>;
  readonly onAcceptSuccess: () => void;
  readonly translations: Readonly<
    Record<
      'needToAccept' | 'acceptError' | 'fetchError' | 'checkboxLabel' | 'acceptButtonLabel',
      string
    >
  >;
}

/** The text as it came last; it shows at once when the page opens again. */
let lastText: string | undefined;

/**
 * Starts with the remembered text and still fetches at each opening, so a changed agreement
 * replaces the old one. If that fetch fails, the remembered text stays in view.
 */
const useAgreementText = (httpGet: NyseAgreementProps['httpGet']) => {
  const [text, setText] = useState(lastText);
  const [hasFailed, setHasFailed] = useState(false);

  // The parent passes a new httpGet at every render. As an effect event it can be called without
  // being a dependency of the effect; as a dependency it would start a new fetch after each
  // render.
  const load = useEffectEvent(() => httpGet(AGREEMENT).then(response => response.text()));
  useEffect(() => {
    load().then(
      loaded => {
        // Stored outside the component too, so that it outlives the page.
        lastText = loaded;
        setText(loaded);
      },
      () => setHasFailed(true),
    );
  }, []);

  return { text, hasFailed };
};

/** The exchange's terms, which the participant has to accept to go on. */
export const NyseAgreement = ({
  httpGet,
  httpPost,
  onAcceptSuccess,
  translations,
}: NyseAgreementProps) => {
  const theme = useTheme();
  const styles = useStyles(buildStyles);
  const { text, hasFailed } = useAgreementText(httpGet);
  const [isChecked, setIsChecked] = useState(false);
  // Holds a key of translations rather than a text, so the banner looks up its message when it is
  // drawn.
  const [problem, setProblem] = useState<'needToAccept' | 'acceptError'>();
  const [isAccepting, setIsAccepting] = useState(false);
  // A ref, because accept must read the value as it is after its await; a state variable would
  // still have the value from the render in which the button was pressed.
  const isOpen = useRef(true);
  useEffect(
    () => () => {
      isOpen.current = false;
    },
    [],
  );

  const change = (checked: boolean) => {
    setIsChecked(checked);
    // Ticking the box answers only the request to tick it. A failed post stays on show until the
    // next try.
    if (checked && problem === 'needToAccept') {
      setProblem(undefined);
    }
  };

  const accept = async () => {
    if (!isChecked) {
      setProblem('needToAccept');
      return;
    }
    setIsAccepting(true);
    setProblem(undefined);
    try {
      await httpPost(`${AGREEMENT}/decision`);
    } catch {
      // The tick is left as it is, so after a failure one more press repeats the post.
      setProblem('acceptError');
      setIsAccepting(false);
      return;
    }
    // The button stays busy: what comes next takes the place of this page. It is not for whoever signs
    // in after a session that has ended meanwhile.
    if (isOpen.current) {
      onAcceptSuccess();
    }
  };

  const content = () => {
    // An error takes the place of the page only if there is no text at all; otherwise the spinner
    // shows until the first text arrives.
    if (text === undefined) {
      return hasFailed ? (
        <ErrorBanner message={translations.fetchError} />
      ) : (
        <View style={styles.loading}>
          <LoadingSpinner color={theme.colors.primaryBackground} size="large" />
        </View>
      );
    }
    // The first child stays pinned while the text scrolls, which keeps a problem visible beside
    // the button far below. Its View is drawn even when empty; without it, index 0 would pin the
    // whole content.
    return (
      <ScrollView stickyHeaderIndices={[0]}>
        <View>{problem && <ErrorBanner message={translations[problem]} />}</View>
        <View style={styles.content}>
          <HtmlViewer html={text} />
          <View style={styles.checkbox}>
            <Checkbox
              checked={isChecked}
              labelText={translations.checkboxLabel}
              onValueChange={change}
            />
          </View>
          <View style={styles.button}>
            <Button
              buttonVariant="primary"
              isLoading={isAccepting}
              label={translations.acceptButtonLabel}
              onPress={() => void accept()}
              width={theme.themeName === 'Mobile' ? '100%' : undefined}
            />
          </View>
        </View>
      </ScrollView>
    );
  };

  return (
    <SafeAreaWrapper hasBottomInset style={styles.page}>
      {content()}
    </SafeAreaWrapper>
  );
};
