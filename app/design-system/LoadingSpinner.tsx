/*
 * Shows the platform's activity indicator, passing size and colour through; either may be left
 * out.
 */
import { ActivityIndicator } from 'react-native';
import type { ColorText } from '../../packages/utility/colors';

type LoadingSpinnerProps = { readonly size?: 'small' | 'large'; readonly color?: ColorText };

export const LoadingSpinner = ({ size, color }: LoadingSpinnerProps) => (
  <ActivityIndicator color={color} size={size} />
);
