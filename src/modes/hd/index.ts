// The screens of the hero-defence arena and its tables.
