// The training range.
