/*
 * Shows an error message in a themed banner with an icon beside it. The message goes both to
 * AnnouncedView and to the visible text, so the two work from the same string.
 */
import { StyleSheet, View } from 'react-native';
import { AnnouncedView } from '../ui/messages/AnnouncedView';
import { ErrorIcon } from './statusIcons';
import type { Theme } from './Theme';
import { useStyles } from './ThemeContext';
import { Typography } from './Typography';

/**
 * Aligning to the top keeps the icon beside the first line of a long message. The message may
 * shrink, so it wraps within the banner instead of running past its edge.
 */
const buildStyles = ({ banner, colors, errorBanner, iconSize }: Theme) =>
  StyleSheet.create({
    banner: {
      alignItems: 'flex-start',
      backgroundColor: colors.brandPalettesV2.status.danger[100].background,
      borderRadius: banner.radius,
      flexDirection: 'row',
      justifyContent: 'flex-start',
      padding: banner.padding,
    },
    icon: {
      height: iconSize.s,
      marginRight: errorBanner.marginRight,
      marginTop: 2,
      width: iconSize.s,
    },
    message: { flexShrink: 1 },
  });

export const ErrorBanner = ({ message }: { readonly message: string }) => {
  const styles = useStyles(buildStyles);
  return (
    <AnnouncedView message={message} style={styles.banner}>
      <View style={styles.icon}>
        <ErrorIcon />
      </View>
      <Typography style={styles.message} variant="paragraph">
        {message}
      </Typography>
    </AnnouncedView>
  );
};
