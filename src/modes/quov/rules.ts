// The blessing run.
