// The heroes and what they wear.
import './heroes.ts'
import './stats.ts'
import './health.ts'
import './cones.ts'
import './relics.ts'
import './outfits.ts'
