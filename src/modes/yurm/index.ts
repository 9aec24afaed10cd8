// The screens of the auto-chess run.
