// What the field tells during a run: the domain, what to do in it, and what has been gathered.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { rect } from '../../../art/shapes.ts'
import { wrap } from '../../../core/extend.ts'
import { inLang, t } from '../../../core/language.ts'
import { C } from '../../../shell/constants.ts'
import { drawNetChip } from '../../../shell/link/signal.ts'
import { UI } from '../../../shell/ui.ts'
import { RESONANCE_FROM } from '../battle/table.ts'
import { quovOwnCount } from '../offers.ts'
import { DOMAINS, worldOf } from '../tables.ts'
import { pathCol, SIM } from './palette.ts'

const HINT = {
  fight: 'Победите стража зоны, и порталы откроются',
  event: 'Подойдите к раме и узнайте, что в ней',
  respite: 'Капсулы лечат, кукла Кайскин торгует за фрагменты',
  open: 'Порталы открыты: выберите следующую зону',
  boss: 'Последний бой мира. Поражение завершит погружение',
  test: 'Последний бой теста. Его можно начать заново',
}

const WIDTH = 214

function quovPlaceLabel(ui: UI): { world: string; domain: string; col: string } {
  const { world, d, dom } = ui.game!.state.quov!
  const def = worldOf(world)
  const { name, col } = DOMAINS[dom.type]
  const place = `${d + 1}/${def?.plan.length ?? d + 1}`
  return { world: t(`${def?.name} · зона ${place}`, `${def?.name} · zone ${place}`), domain: name, col }
}

/** Takes the place of the place's name; returns its width. */
function drawQuovHudTop(ui: UI, c: Context): number {
  const game = ui.game!
  const run = game.state.quov!
  const left = ui.left
  const { world, domain, col } = quovPlaceLabel(ui)
  const w = Math.round(Math.max(ui.measure(world, 11, true), ui.measure(domain, 12, true)) + 40)
  rect(c, 'rgba(8, 4, 22, 0.8)', left + 6, 6, w, 34)
  rect(c, col, left + 6, 6, 3, 34)
  rect(c, col, left + 6, 39, w, 1)
  ui.text(world, left + 16, 8, { size: 10, col: C.sub })
  ui.text(domain, left + 16, 21, { bold: true, col })

  const lines = ui.wrap(quovHint(ui), 200, 11)
  rect(c, 'rgba(8, 4, 22, 0.6)', left + 6, 44, WIDTH, 8 + 13 * lines.length)
  ui.diamond(left + 13, 51, 3.5, SIM.violet)
  lines.forEach((line, i) => {
    ui.text(line, left + 21, 45 + 13 * i, { size: 11, col: '#f0e0ff' })
  })

  const y = 52 + 13 * lines.length
  rect(c, 'rgba(8, 4, 22, 0.72)', left + 6, y, WIDTH, 22)
  const textY = y + 4
  let x = left + 12
  x += ui.money(x, textY, 'frag', run.frag, { size: 14, col: SIM.cyan }) + 6
  Gfx.pathIcon(c, run.path, x, y + 4, 14, pathCol(run.path))
  x += 17
  const count = (n: number): void => {
    ui.text(String(n), x, textY, { size: 11, bold: true })
    x += ui.measure(String(n), 11, true) + 8
  }
  count(run.bless.length)
  Gfx.curioIcon(c, 'c_box', x, y + 3, 16)
  x += 18
  count(run.curios.length)
  const own = quovOwnCount(game)
  const open = own >= RESONANCE_FROM
  const resonance = `${inLang('Резонанс')} ${open ? '✓' : `${own}/${RESONANCE_FROM}`}`
  ui.text(resonance, left + WIDTH, y + 5, { size: 10, bold: open, align: 'right', col: open ? C.gold : C.sub })
  return w
}

export function quovHint(ui: UI): string {
  const { tut, dom } = ui.game!.state.quov!
  const { type, cleared } = dom
  if (type === 'boss' && tut) return HINT.test
  if (type === 'boss' || type === 'respite') return HINT[type]
  if (cleared) return HINT.open
  return type === 'combat' || type === 'elite' ? HINT.fight : HINT.event
}

wrap(
  UI,
  'drawHudPlace',
  (previous) =>
    function (c) {
      if (!this.game?.state.quov) return previous.call(this, c)
      const w = drawQuovHudTop(this, c)
      drawNetChip(this, c, this.left + 10 + w, 6)
    },
)

wrap(
  UI,
  'hudDoor',
  (previous) =>
    function () {
      return this.game?.state.quov ? ['M', 'погружение'] : previous.call(this)
    },
)
