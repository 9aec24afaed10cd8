// The hero-defence arena.
