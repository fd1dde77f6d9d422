import type { WatchedWorkflow } from '../core/analytics/analyticsMiddleware';

/** The guided transactions whose progress is reported. */
export const watchedWorkflows: readonly WatchedWorkflow[] = [];
