// The character, team and inventory screens.
import './skills/index.ts'
import './cones/index.ts'
