// Star map, charts, minimap, atlas and guide.
import './anchor.ts'
import './chart/index.ts'
import './chart/chart.en.ts'
import './stars/star-map.ts'
import './stars/stars.en.ts'
import './disc/interlude.ts'
import './guide/index.ts'
import './atlas/index.ts'
