// The screens of the blessing run.
