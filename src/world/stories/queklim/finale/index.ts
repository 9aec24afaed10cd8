// The end of the snow planet's story: the last night, the morning, and the days that follow it.
import { addScripts } from '../../../tables.ts'
import { precede } from '../../talk.ts'
import { awake } from './awake.ts'
import { concert } from './concert.ts'
import { evenings } from './evenings.ts'
import { garrison } from './garrison.ts'
import { thaw } from './thaw.ts'
import { today } from './today.ts'
import './awake.en.ts'
import './concert.en.ts'
import './evenings.en.ts'
import './garrison.en.ts'
import './thaw.en.ts'
import './today.en.ts'

addScripts(concert, garrison, evenings, today, thaw, awake)

precede('u_vaiho', { 'rivet_done&!returned': 'j_return', 'ending&!swamp_told': 'u_flood' })
precede('brokefas_workshop', { 'returned&!concert_plan': 'j_brokefas' })
precede('j_tin_bear', { 'finale_open&!rz_voskel': 'j_bear' })
precede('j_monument', { 'time_done&!queklim_done': 'j_photo' })
precede('j_solveng', { 'stamp_asked&!stamp_1': 'j_cert1' })
