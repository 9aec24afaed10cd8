// Maps as they are painted. Each family of maps names its painter here.
import './objects/objects.ts'
import { buildLayer as buildLand } from './lands/layer.ts'
import { paintMaps } from './layers.ts'
import { KIT } from './queklim/kit.ts'
import { buildLayer } from './station/layer.ts'

paintMaps('zone', buildLayer)
paintMaps('land', (map) => buildLand(map, KIT))
