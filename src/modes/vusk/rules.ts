// The memory challenge.
