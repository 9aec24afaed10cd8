// What is seen of the pack "tromito".
// The order is that in which the overlays draw.
import './klidryfax/overlay.ts'
import './shozhim/overlay.ts'
import './blipefor/overlay.ts'
import './overlay.ts'
import './overlay.en.ts'
import './cone-art.ts'
