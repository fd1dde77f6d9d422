import type { AppThunk } from '../core/store/types';

export const updatePermissionStates = (): AppThunk<Promise<void>> => async () => {};
