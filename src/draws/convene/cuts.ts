// The heroes who have a scene of their own in this film: its beats and their sounds, and what they say at its end.
import { type Beat, scene } from '../film/beats.ts'

/** By hero. */
export const CUTS: Readonly<Record<string, readonly Beat[]>> = {
  fytry: [
    ...scene({
      lily: '0.8: 0.05 glint',
      hall: '0.9: 0.05 rumble',
      baton: '0.9: 0.05 swing',
      lines: '0.8: 0 break',
      face: '0.9: 0.05 glint, 0.85 whoosh',
      seats: '1: 0.9 star5',
    }),
    ['pose', 1.1],
  ],
  scar: scene({
    book: '1.1: 0.1 ticket, 0.55 steam',
    fire: '0.9: 0.05 rumble',
    fence: '1: 0.05 swing',
    dome: '1: 0 shield, 0.1 break',
    shadow: '1: 0.05 debuff',
    pose: '1.4: 0 star5',
  }),
  pugrigre: scene({
    wash: '1: 0.05 splash, 0.6 splash',
    scan: '1.1: 0.05 tech, 0.6 glint, 0.9 deny',
    echo: '1: 0.05 rumble, 0.35 splash',
    steal: '0.9: 0.02 whoosh, 0.55 glint',
    catch: '1.1: 0.1 chest, 0.55 step',
    pose: '1.4: 0.05 star4',
  }),
}

/** By hero; whoever has none says the line of their entrance. */
export const QUOTES: Readonly<Record<string, string>> = {
  fytry: 'Фитри, дирижёр. Оркестр вышел на минуту, а вы уже сидите на месте альта.',
  scar: 'Литукс. Сказка короткая: все уснули, а я остался с ножами.',
  pugrigre: 'Пугригре. Шёл спать, вышел из моря. Чисто случайно.',
}
