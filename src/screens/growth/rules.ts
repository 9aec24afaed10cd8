// How heroes and cones grow: levels, ascension, traces, superimposition.
