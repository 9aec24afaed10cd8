// The written maps of the worlds.
import './grethax/index.ts'
import './grevrar/index.ts'
import './queklim/index.ts'
import './station/index.ts'
import './train/index.ts'
