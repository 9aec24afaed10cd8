// The character, team and inventory screens.
import './skills/index.ts'
import './cones/index.ts'
import './hero/hero.en.ts'
import './hero/screen.ts'
import './stats/stats.en.ts'
import './team/team.en.ts'
import './inventory/index.ts'
