// The character, team and inventory screens.
