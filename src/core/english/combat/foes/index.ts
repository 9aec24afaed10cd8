// Foes, their moves and families.
import './bosses.ts'
import './city.ts'
import './families.ts'
import './snow.ts'
import './station.ts'
