// The snow planet's story from the reception in the fort to the door that leads back up.
import { addScripts } from '../../../tables.ts'
import { precede } from '../../talk.ts'
import { city } from './city.ts'
import { door } from './door.ts'
import { flight } from './flight.ts'
import { kemrith } from './kemrith.ts'
import { mine } from './mine.ts'
import { town } from './town.ts'
import './city.en.ts'
import './door.en.ts'
import './flight.en.ts'
import './kemrith.en.ts'
import './mine.en.ts'
import './tips.en.ts'
import './town.en.ts'

addScripts(city, flight, town, mine, kemrith, door)
precede('j_leaf', { 'fort_met&!leaf_torn': 'j_calendar' })
