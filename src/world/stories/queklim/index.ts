// The snow planet: a city that has waited fourteen years for tomorrow.
import { ABSENCES } from '../../roster/absences.ts'
import { addScripts } from '../../tables.ts'
import { arrival } from './arrival.ts'
import { gate } from './gate.ts'
import { people } from './people.ts'
import './arrival.en.ts'
import './gate.en.ts'
import './people.en.ts'
import './tips.en.ts'

addScripts(arrival, gate, people)
ABSENCES.push(
  { hero: 'gabesku', if: 'mine_done&!night_talk', why: 'поднимается на крышу, и никого с собой не зовёт' },
  { hero: 'trikeshal', if: 'finale_open&!rz_trikeshal', why: 'стоит на мосту и никого не пропускает' },
)
