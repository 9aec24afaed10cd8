// The closing clip and its 3-D renderer.
