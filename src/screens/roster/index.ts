// The character, team and inventory screens.
import './skills/index.ts'
import './cones/index.ts'
import './widgets.ts'
import './hero/hero.en.ts'
