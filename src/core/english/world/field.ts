// What the field says by itself.
import { addEnDict } from '../record.ts'

/**
 * The two Russian lines differ only in gender, слепой or слепая; the English is the same for both.
 */
const tram = 'The Ding-Ding tram rings: "Do you even know how to cross a street? Are you blind?"'

addEnDict({
  'Трамвай Динь-Динь звенит: «Ты вообще умеешь переходить улицу? Совсем слепой?»': tram,
  'Трамвай Динь-Динь звенит: «Ты вообще умеешь переходить улицу? Совсем слепая?»': tram,
})
