// The shell: what every screen stands on.
export {}
