// Pazhaglyn's choice of a double, and what he still has to give.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { refuseCommand } from '../../../battle/screen/choosing.ts'
import { ifOpen } from '../../../battle/screen/hud/selectors.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { pullEvents } from '../../../battle/screen/state.ts'
import { setSkill } from '../../../battle/turns/commands.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { ELEMENTS } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { RAGEFLETHS } from './row.ts'
import { ragefleth } from './rules.ts'

const WIDTH = 128
const ROW = 13

function takeForm(ui: UI, u: BattleUnit, index: number): void {
  if (u.flags.skillKept) return refuseCommand(ui, 'Рагефлет можно сменить в начале хода.', 1)
  if (ui.game?.battle) setSkill(ui.game.battle, u, index)
  pullEvents(ui)
  ui.sfx('select')
}

function drawForms(ui: UI, c: Context, u: BattleUnit): void {
  const { skillSel = 0, skillKept: locked } = u.flags
  const x = ui.right - WIDTH - 8
  const y = ui.wide() ? 272 : 248
  c.fillStyle = 'rgba(4, 6, 20, 0.82)'
  c.fillRect(x, y, WIDTH, 56)
  c.fillStyle = 'rgba(255, 216, 80, 0.6)'
  c.fillRect(x, y, WIDTH, 1)
  ui.text('Рагефлет', x + 6, y + 3, { size: 9, bold: true, col: '#ffd850' })
  const hint = { size: locked ? 8 : 9, align: 'right', col: locked ? '#ff9a8a' : C.sub } as const
  ui.text(locked ? 'до след. хода' : '↑↓', x + WIDTH - 6, y + (locked ? 4 : 3), hint)
  RAGEFLETHS.forEach(({ name, elem }, i) => {
    const top = y + 16 + ROW * i
    const active = i === skillSel
    if (active) {
      c.fillStyle = 'rgba(255, 216, 80, 0.18)'
      c.fillRect(x + 2, top - 1, WIDTH - 4, ROW)
    }
    Gfx.elemIcon(c, elem, x + 10, top + 5, 4)
    ui.text(name, x + 20, top, { size: 10, bold: active, col: active ? '#ffe890' : locked ? C.dim : C.cream })
    const choose = () => takeForm(ui, u, i)
    if (!locked) ui.hit(x, top - 1, WIDTH, ROW, ifOpen(ui, choose))
  })
}

onScreen('pazhaglyn', {
  choice: {
    draw: drawForms,
    step: (ui, u, up) => takeForm(ui, u, (u.flags.skillSel ?? 0) + (up ? -1 : 1)),
  },
  events: {
    ragefleth(ui, { u, name, e }) {
      floatAt(ui, u, `Рагефлет: ${name}`, ELEMENTS[e].col, 12)
      ui.sfx('glint')
    },
  },
  holds: { ragefleth: 0.1 },
  states(u) {
    const { bond, wild = {} } = u.flags
    const { id, name } = ragefleth(u)
    return [
      { name: `Рагефлет: ${name}`, text: 'Задаёт стихию героя и его навык. Меняется в начале хода.' },
      {
        name: 'Дикая карта',
        count: `${Object.keys(wild).length} / ${RAGEFLETHS.length}`,
        text: wild[id] ? 'Этот рагефлет своё очко навыка уже принёс.' : 'Первое пробитие этим рагефлетом принесёт очко навыка.',
      },
      bond && { name: 'Доверие', text: 'Союзник не из Сайхи, пробив врага атакой или навыком, сходит ещё раз.' },
    ]
  },
})
