// The painted cards of the cones.
