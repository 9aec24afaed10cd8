// Maps as they are painted. Each family of maps names its painter here.
import './backdrops/backdrops.ts'
import './objects/objects.ts'
import './baitre/themes.ts'
import './grethax/themes.ts'
import { buildLayer as buildTown } from './baitre/kit.ts'
import { LANDS as TOWN } from './baitre/lands.ts'
import { KIT as SHIP } from './grethax/kit.ts'
import { buildLayer as buildLand } from './lands/layer.ts'
import { paintMaps } from './painted-maps.ts'
import { KIT } from './queklim/kit.ts'
import { buildLayer as buildZone } from './station/layer.ts'
import { buildLayer as buildCar } from './train/layer.ts'

paintMaps('zone', buildZone)
paintMaps('land', (map) => buildLand(map, KIT))
// The same builder as above, with the ship's kit. The third argument ties a painter to certain
// lands: `Object.hasOwn` accepts only keys of the table itself, so an id such as 'toString' does
// not match.
paintMaps(
  'land',
  (map) => buildLand(map, SHIP),
  (id) => Object.hasOwn(SHIP.LANDS, id),
)
paintMaps('land', buildTown, (id) => Object.hasOwn(TOWN, id))
paintMaps('car', buildCar)
