// The written scenes of the worlds.
import './station/index.ts'
import './train/index.ts'
