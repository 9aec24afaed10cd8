// The snow planet: a city that has waited fourteen years for tomorrow.
import { addScripts } from '../../tables.ts'
import { arrival } from './arrival.ts'
import { gate } from './gate.ts'
import { people } from './people.ts'
import './arrival.en.ts'
import './gate.en.ts'
import './people.en.ts'
import './tips.en.ts'

addScripts(arrival, gate, people)
