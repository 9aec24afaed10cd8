// The auto-chess run.
