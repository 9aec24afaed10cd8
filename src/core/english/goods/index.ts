// English of what can be owned: items, relics, cones and the draws that bring them.
import './banners.ts'
import './cones/index.ts'
import './dishes.ts'
import './materials.ts'
import './passes.ts'
import './quest-items.ts'
import './recipes.ts'
import './relics.ts'
