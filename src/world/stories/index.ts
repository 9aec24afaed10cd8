// The written scenes of the worlds.
import './station/index.ts'
import './station-life/index.ts'
import './train/index.ts'
import './queklim/index.ts'
import './queklim/below/index.ts'
import './queklim/main/index.ts'
import './queklim/finale/index.ts'
import './missions.en.ts'
