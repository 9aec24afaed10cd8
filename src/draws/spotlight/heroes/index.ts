// The guests' own turns.
export {}
