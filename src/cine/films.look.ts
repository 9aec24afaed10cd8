// The stills, and a film as it plays: two talking shots with their subtitles.
import type { Looks } from '../look.ts'
import type { UI } from '../shell/ui.ts'
import { SCRIPTS } from '../world/tables.ts'
import * as Cine from './cine.ts'
import './films/index.ts'
import { openCine } from './screen.ts'

const { LW, LH } = Cine.Kit

const open =
  (id: string) =>
  (ui: UI): void => {
    ui.newGame()
    ui.drop(ui.screens[0])
    openCine(ui, { type: 'cine', id })
  }

const speakOver =
  (still: string) =>
  (ui: UI): void => {
    SCRIPTS.look = [{ cg: still }, 'dashas|Слушай, версия сорок три: меня тоже забыли на складе, а отопление выключили. Снимаем?']
    ui.newGame()
    for (const screen of [...ui.screens]) ui.drop(screen)
    const game = ui.game!
    game.script = null
    game.pending = null
    game.runScript('look')
  }

function openFilm(ui: UI): void {
  Cine.CINES.look = {
    shots: [
      {
        d: 4,
        draw: Cine.closeup('parlor', 'quainyk', { bgo: { moving: true }, side: 'l' }),
        sub: [[0.3, 'quainyk|До поворота две чашки. Третью пьём, когда отстреляемся, и ни минутой раньше, кто бы ни просил.']],
      },
      {
        d: 4,
        draw: Cine.two('snow', 'dashas', 'lablun', { bgo: { wall: true } }),
        sub: [[0, '@|Дальше: экспресс']],
        fadeIn: '#ffffff',
      },
    ],
  }
  open('look')(ui)
}

/** Each shot of a film as it begins, half-way and as it ends. */
const shotsOf = (id: string) => () =>
  Cine.CINES[id].shots.map(({ d }, i) => ({
    label: `${id} ${i + 1}, ${d.toFixed(1)} s`,
    size: [3 * LW, LH] as const,
    paint(g: CanvasRenderingContext2D) {
      for (const [place, k] of [0.12, 0.5, 0.97].entries()) g.drawImage(Cine.frame(id, i, k * d)!, place * LW, 0)
    },
  }))

export default {
  stills: () =>
    Object.keys(Cine.STILLS).map((id) => ({
      label: id,
      size: [LW, LH],
      paint: (g, time) => void Cine.still(g, id, LW, LH, time),
    })),
  // npm run look -- film/c_siege --frames 20 --every 0.5      a film of the story as it plays
  ...Object.fromEntries(Object.keys(Cine.CINES).map((id) => [`film/${id}`, { show: open(id) }])),
  // npm run look -- shots/c_siege      its shots side by side
  ...Object.fromEntries(Object.keys(Cine.CINES).map((id) => [`shots/${id}`, shotsOf(id)])),
  // npm run look -- still/wake         a still under a dialogue
  ...Object.fromEntries(Object.keys(Cine.STILLS).map((id) => [`still/${id}`, { show: speakOver(id), play: '2' }])),
  film: { show: openFilm, play: '2' },
  'film-two': { show: openFilm, play: '1 Enter 1.5' },
} satisfies Looks
