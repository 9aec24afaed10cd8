// Dethain beside his owner, and the coin over the debtor.
import { type Context, oval } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { allyPos, type Spot } from '../../../battle/screen/placement.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { extend } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { fivesUi } from '../overlay.ts'
import { type FivesView, GOLD, glow, plate } from '../stage.ts'
import { DEBT, WINDFALL } from '../titles.ts'
import { dethainOf } from './rules.ts'

type Dethain = NonNullable<FivesView['dethain']>

const PIGGY = { id: 'dazazar', fam: 'dazazar' }
const COIN_RIM = '#5a3a10'

function dethainSpot(ui: UI, { owner }: BattleUnit): Spot {
  const { x, y } = owner ? allyPos(ui, owner) : { x: 180, y: 320 }
  return { x: x + 32, y: ui.wide() ? y + 6 : 362, s: 60 }
}

const ops = extend(UI, {
  drawDethain(c: Context, { u, t, a, wind, hop }: Dethain): void {
    const { x, y, s } = dethainSpot(this, u)
    c.save()
    c.globalAlpha = a
    c.fillStyle = 'rgba(0, 0, 0, 0.3)'
    oval(c, x, y + 4, 0.32 * s, 6)
    c.fill()
    if (wind) {
      glow(c, x, y - 0.4 * s, 4, 0.9 * s, '255, 210, 80', 0.45)
      for (let i = 0; i < 5; i++) {
        const angle = 2 * t + 1.26 * i
        this.text('₵', x + 0.55 * s * Math.cos(angle), y - 0.45 * s + 0.3 * s * Math.sin(angle), {
          size: 9,
          bold: true,
          col: GOLD,
        })
      }
    }
    const lift = Math.abs(10 * Math.sin(2 * Math.PI * hop)) - 2 * Math.sin(4 * t)
    Gfx.drawEnemy(c, PIGGY, x, y - lift, s, { t, aura: false, flash: this.bt?.flash.get(u) ? 0.5 : 0 })
    if (wind) plate(this, c, `×${wind}`, x + 0.4 * s, y - 1.05 * s, { size: 14, bold: true, col: GOLD })
    c.restore()
  },

  debtBadge(c: Context, x: number, y: number): void {
    const top = y + 1.5 * Math.sin(3 * this.t)
    for (const [r, col] of [
      [8, COIN_RIM],
      [6.5, GOLD],
    ] as const) {
      c.fillStyle = col
      oval(c, x + 8, top + 8, r, r)
      c.fill()
    }
    this.text('₵', x + 8, top + 2, { size: 10, bold: true, align: 'center', col: COIN_RIM, shadow: false })
  },
})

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
  tags(u, battle) {
    const wind = dethainOf(battle, u)?.flags.windfall
    return [wind && `Рост ×${wind}`]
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

type Ops = typeof ops
declare module '../../../shell/ui.ts' {
  interface UI extends Ops {}
}
