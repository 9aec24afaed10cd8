// What is seen of the pack "tromito". The order is that in which they draw over a battle.
import './klidryfax/index.ts'
import './shozhim/index.ts'
import './blipefor/index.ts'
import './overlay.ts'
import './overlay.en.ts'
import './cone-art.ts'
import './scenes/combos.ts'
import './scenes/combos.en.ts'
