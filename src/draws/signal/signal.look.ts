// The signal's film: as strips of frames in both layouts, and as it plays on the screen.
import { CHARS } from '../../core/content/heroes.ts'
import type { Looks } from '../../look.ts'
import { tenResults } from '../film/samples.ts'
import { filmLooks, playing } from '../film/test-films.ts'
import { SignalShow } from './signal-show.ts'

export default {
  ...filmLooks('signal', SignalShow, Object.keys(CHARS)),
  'signal-hop': playing(SignalShow, tenResults, (film) => {
    film.enter()
    film.next()
  }),
} satisfies Looks
