/** How far a paged list has come: ready, loading its first page, loading a further one, or at its last page. */
export type LoadState = 'IDLE' | 'REFRESHING' | 'MORE' | 'ALL';
