import { Unready } from '@/features/content/Unready';

/** Stands in place of a home screen's page while the server has never told of her. */
export const NoHome = ({ failure, onRetry }: { failure: string; onRetry(): void }) => (
  <Unready of={{ state: 'failed', retry: onRetry }} failed={failure} />
);
