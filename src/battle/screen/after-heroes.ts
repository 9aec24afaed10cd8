// What the battle screen shows after heroes' own marks: cones, the Path Glaiklor, help from outside, foes of their own kind, and
// the scene that holds it all.
import './cones.ts'
import './cones.en.ts'
import './glaiklor/index.ts'
import './grethax/assist.ts'
import './grethax/marks.ts'
import './grethax/grethax.en.ts'
import './notices.ts'
import './result-panel.ts'
import './scene.ts'
import './foe-kits/index.ts'
