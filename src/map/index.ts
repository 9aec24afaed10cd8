// Maps as they are painted. Each family of maps names its painter here.
import './objects/objects.ts'
import { paintMaps } from './layers.ts'
import { buildLayer } from './station/layer.ts'

paintMaps('zone', buildLayer)
