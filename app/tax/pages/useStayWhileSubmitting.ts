import type { NavigationHandle } from '../../core/navigation/navigation';
import { useAppSelector } from '../../core/store/hooks';
import { useWayOut } from '../../ui/navigation/useWayOut';
import { selectTaxSubmission } from '../taxCertificationSlice';

/** A form on its way cannot be taken back, so its outcome is waited for. */
export const useStayWhileSubmitting = (navigation: NavigationHandle): void =>
  useWayOut(navigation, useAppSelector(selectTaxSubmission).isRefreshing ? 'CLOSED' : 'OPEN');
