// The screens of the training range.
