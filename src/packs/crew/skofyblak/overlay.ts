// The weakness that Skofyblak implants.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Battle } from '../../../battle/battle.ts'
import { DMG_OF } from '../../../battle/formats.ts'
import { floatAt } from '../../../battle/screen/apply-event.ts'
import { ifOpen, ROW, selectorPanel } from '../../../battle/screen/hud/selectors.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { C } from '../../../shell/constants.ts'
import type { UI } from '../../../shell/ui.ts'
import { implantChoices, implantElem, setImplant } from './rules.ts'

function drawChoices(ui: UI, c: Context, u: BattleUnit, battle: Battle): void {
  const target = ui.bt?.target
  const choices = implantChoices(battle)
  const chosen = implantElem(battle, u, target)
  const w = 124
  const x = ui.right - 132
  const h = 18 + ROW * choices.length
  const y = (ui.wide() ? 326 : 300) - h
  selectorPanel(ui, c, x, y, w, h, 'Внести уязвимость', 'rgba(200, 170, 255, 0.6)', '#d8c8ff')
  choices.forEach((e, i) => {
    const top = y + 16 + ROW * i
    const picked = e === chosen
    const has = !!target?.data.weak.includes(e)
    if (picked) {
      c.fillStyle = 'rgba(200, 170, 255, 0.2)'
      c.fillRect(x + 2, top - 1, w - 4, ROW)
    }
    Gfx.elemIcon(c, e, x + 10, top + 5, 4)
    const col = has ? C.dim : picked ? '#efe4ff' : C.cream
    ui.text(ELEMENTS[e].name, x + 20, top, { size: 10, bold: picked, col })
    if (has) ui.text('уже есть', x + w - 6, top + 1, { size: 8, align: 'right', col: C.dim })
    const choose = () => {
      setImplant(u, e)
      ui.sfx('select')
    }
    ui.hit(x, top - 1, w, ROW, ifOpen(ui, choose))
  })
}

onScreen('skofyblak', {
  givenWeakness: (u) => (u.dImplant === undefined ? u.implant?.e : u.dImplant),
  anyStates({ implant }) {
    if (!implant) return []
    const { e, turns } = implant
    const text = `Цель уязвима к стихии: ${DMG_OF[e].is} урон пробивает её стойкость.`
    return [{ group: 'debuff', rank: 2, elem: e, name: 'Внесённая уязвимость', turns, text }]
  },
  choice: {
    of: 'skill',
    draw: (ui, c, u, _x, _y, battle) => drawChoices(ui, c, u, battle),
    step(ui, u, up) {
      const battle = ui.game?.battle
      const choices = battle && implantChoices(battle)
      if (!battle || !choices?.length) return
      const at = Math.max(0, choices.indexOf(implantElem(battle, u, ui.bt?.target)))
      setImplant(u, choices[(at + choices.length + (up ? -1 : 1)) % choices.length])
      ui.sfx('select')
    },
  },
  events: {
    implant(ui, { u, e, text }) {
      u.dImplant = e
      floatAt(ui, u, text, e ? ELEMENTS[e].col : '#c0c0c0', 11)
      if (e) ui.sfx('debuff')
    },
  },
  holds: { implant: 0.3 },
})

declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dImplant?: ElementId | null
  }
}
