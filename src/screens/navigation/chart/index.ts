// The navigation screen and the minimap.
import './fittings.ts'
import './chart.ts'
import './bars.ts'
import './list.ts'
import './card.ts'
import './screen.ts'
import './minimap.ts'
