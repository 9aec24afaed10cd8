// The screens of the memory challenge.
