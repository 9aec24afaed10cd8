// Dethain in the turn order, and what the screen tells of him and of the debt.
import { Gfx } from '../../../art/gfx.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { fivesUi } from '../overlay.ts'
import { GOLD } from '../stage.ts'
import { DEBT, WINDFALL } from '../titles.ts'
import { dethainSpot, PIGGY } from './dethain-figure.ts'
import { dethainOf } from './rules.ts'

const windfall = (dethain?: BattleUnit) => {
  const stacks = dethain?.flags.windfall
  return stacks && { name: WINDFALL, stacks, text: 'Столько ударов Детайн усилены. Его торопит любая атака по должнику.' }
}

onScreen('dethain', {
  frame: GOLD,
  spot(ui, u) {
    const { x, y, s } = dethainSpot(ui, u)
    return { x, y: y - 0.5 * s }
  },
  face: (_ui, c, _u, x, y, size) => Gfx.foeIcon(c, PIGGY, x, y, size, { border: false }),
  summary({ owner, flags: { windfall: left } }) {
    return owner && left ? `${owner.kit.ult.name}: ещё ${left} ${left === 1 ? 'атака' : 'атаки'}` : ''
  },
  states: (u) => [windfall(u)],
})

onScreen('greplek', {
  refusal: { ult: 'Детайн не вернётся до конца боя, а без него техники нет.' },
  firstTags(u, battle) {
    const wind = dethainOf(battle, u)?.flags.windfall
    return [!battle.over && wind && `Рост ×${wind}`]
  },
  states: (u, battle) => [windfall(dethainOf(battle, u))],
  stats: {
    debt: { what: 'Получаемый урон бонус-атак', good: -1 },
    execCrit: { what: 'Получаемый крит. урон бонус-атак', good: -1, icon: 'critD' },
    tame: { what: 'Получаемый крит. урон', good: -1, icon: 'critD' },
  },
  extra: { [DEBT]: 'Детайн бьёт этого врага.' },
  events: {
    dethain(ui, { u, on, wind = 0 }, bt) {
      const five = fivesUi(ui)
      const { dethain } = five
      if (on) {
        five.dethain = { u, wind: 0, t: 0, a: 0, hop: 0, leaving: false }
        ui.sfx('glint')
      } else if (dethain?.u !== u) return
      else if (on === false) dethain.leaving = true
      else {
        if (wind > dethain.wind) shout(bt, 'ПОРАЗИТЕЛЬНЫЙ РОСТ!', 'Детайн входит в азарт', GOLD, 0.9)
        dethain.wind = wind
      }
    },
  },
})
