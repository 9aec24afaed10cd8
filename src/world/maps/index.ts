// The written maps of the worlds.
import './queklim/index.ts'
import './station/index.ts'
import './train/index.ts'
