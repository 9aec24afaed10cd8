// The navigation screen and the minimap.
import './fittings.ts'
import './screen.ts'
import './minimap.ts'
