// The score attack.
