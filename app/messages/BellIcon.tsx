/*
 * Draws a bell with a dot for unread notifications and opens the messages modal when pressed. The
 * unread flag from the store decides whether the dot shows, what a screen reader tells and when
 * the animation runs. The hook keeps one progress value for the bell and one for the dot. Both
 * rest at 1, and they run from 0 to 1 only when the flag turns from false to true.
 */
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';

import { strings } from '../core/i18n/strings';
import { pushScreen } from '../core/navigation/navigation';
import { SCREEN_MESSAGES_MODAL } from '../core/navigation/routeNames';
import { MESSAGES_TAB, onTabChange } from '../core/session/tabsSlice';
import { useAppDispatch, useAppSelector } from '../core/store/hooks';
import bellImage from '../images/icon/bell.png';
import { TouchableWithoutFeedback } from '../ui/buttons/touchables';
import { Colors } from '../ui/theme/colors';
import { tID } from '../ui/theme/testIds';
import { selectNotificationsStore } from './notificationsSlice';

/**
 * The ring has the colour of the bar and is 4 wider than the disc, which leaves an edge of 2 all
 * round between the dot and the bell.
 */
const RING = 12;
const DISC = 8;

const styles = StyleSheet.create({
  box: { marginRight: 6 },
  bell: { width: 16, height: 20 },
  ring: {
    position: 'absolute',
    left: 10,
    top: -5,
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.navBarBackground,
  },
  hidden: { opacity: 0 },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: Colors.notificationBadge,
  },
});

/**
 * Both ends are 0 degrees, so a bell that rests at 1 stands upright. Values between the points are
 * linear: progress 0.0625 gives 14 degrees.
 */
const swing = {
  inputRange: [0, 0.125, 0.25, 0.375, 0.5, 0.625, 0.75, 0.875, 1],
  outputRange: [0, 28, -28, 14, -14, 5, -5, 0, 0].map(degrees => `${degrees}deg`),
};

/**
 * Opacity 0 at progress 0 keeps the dot invisible while its delay runs. Both curves end at 1, the
 * plain look of the dot at rest.
 */
const pulseOpacity = { inputRange: [0, 0.333, 0.5, 1], outputRange: [0, 0.7, 1, 1] };
const pulseScale = {
  inputRange: [0, 0.333, 0.5, 0.705, 0.804, 0.86, 0.912, 0.94, 0.96, 1],
  outputRange: [0, 2, 0.2, 1.8, 0.5, 1.5, 0.7, 1.3, 0.8, 1],
};

/**
 * The native driver can animate only properties outside the layout, such as transform and opacity,
 * so a size or margin must not be bound to these values.
 */
const timeline = (
  progress: Animated.Value,
  timing: Pick<Animated.TimingAnimationConfig, 'delay' | 'duration' | 'easing'>,
) => Animated.timing(progress, { ...timing, toValue: 1, useNativeDriver: true });

/** The bell swings and its dot pulses when something new arrives, not for what was there before. */
const useArrivalAnimation = (hasUnread: boolean) => {
  // The initializer runs once per mount, so every render works with the same two values.
  const [{ bell, dot }] = useState(() => ({
    bell: new Animated.Value(1),
    dot: new Animated.Value(1),
  }));
  // Starts with the flag of the first render, so what is unread at mount does not count as new.
  const hadUnread = useRef(hasUnread);

  // A layout effect sets the values to 0 before the screen is painted; a plain effect could let
  // the full dot flash first.
  useLayoutEffect(() => {
    const hasNew = hasUnread && !hadUnread.current;
    hadUnread.current = hasUnread;
    if (!hasNew) {
      return undefined;
    }
    bell.setValue(0);
    dot.setValue(0);
    const animation = Animated.parallel([
      timeline(bell, { delay: 700, duration: 1200, easing: Easing.linear }),
      timeline(dot, { delay: 1000, duration: 1500, easing: Easing.inOut(Easing.ease) }),
    ]);
    animation.start();
    // Runs when the flag changes or the bell unmounts. Going back to 1 keeps an interrupted swing
    // from leaving the bell tilted.
    return () => {
      animation.stop();
      bell.setValue(1);
      dot.setValue(1);
    };
  }, [bell, dot, hasUnread]);

  return {
    bellStyle: { transform: [{ rotate: bell.interpolate(swing) }] },
    dotStyle: {
      opacity: dot.interpolate(pulseOpacity),
      transform: [{ scale: dot.interpolate(pulseScale) }],
    },
  };
};

/** Opens the messages; its dot tells that a notice or task is new. */
export const BellIcon = () => {
  const dispatch = useAppDispatch();
  const { hasUnreadNotifications } = useAppSelector(selectNotificationsStore);
  const { bellStyle, dotStyle } = useArrivalAnimation(hasUnreadNotifications);

  const openMessages = () => {
    dispatch(onTabChange(MESSAGES_TAB));
    pushScreen(SCREEN_MESSAGES_MODAL, {});
  };

  // The dot stays mounted when nothing is unread and is hidden by opacity 0. The touch area
  // reaches 14 beyond the small icon on each side.
  return (
    <TouchableWithoutFeedback
      accessibilityLabel={strings.messageScreen_messages}
      accessibilityRole="button"
      accessibilityValue={{ text: hasUnreadNotifications ? strings.notification_badge_new : '' }}
      hitSlop={14}
      onPress={openMessages}
      testID={tID('bellIconButton')}
    >
      <View style={styles.box}>
        <Animated.View style={bellStyle}>
          <Image
            source={bellImage}
            style={styles.bell}
            testID={tID('bellIcon')}
            tintColor={Colors.navBarButton}
          />
        </Animated.View>
        <Animated.View
          style={[styles.ring, hasUnreadNotifications ? dotStyle : styles.hidden]}
          testID={tID('bellIconRedDot')}
        >
          <View style={styles.disc} />
        </Animated.View>
      </View>
    </TouchableWithoutFeedback>
  );
};
