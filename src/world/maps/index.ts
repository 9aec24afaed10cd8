// The written maps of the worlds.
import './station/index.ts'
