// What the events of the score attack change on the battle screen.

import { floatAt } from '../../../../battle/screen/apply-event.ts'
import { say, shakeAtLeast, shout } from '../../../../battle/screen/cues.ts'
import { showEvents } from '../../../../battle/screen/on-screen.ts'
import type { BattleScreenState } from '../../../../battle/screen/state.ts'
import type { BattleUnit } from '../../../../battle/unit.ts'
import { fmt } from '../../../../core/format.ts'
import type { UI } from '../../../../shell/ui.ts'
import { TUN } from '../../tuning.ts'
import { special } from '../../waves.ts'
import { TALE } from '../marks.ts'
import { drelmOtherScore } from './hud.ts'
import { inDrelm, shownOf } from './shown.ts'

const FEATHERS = { kill: 8, most: 48 }

const between = (from: number, to: number): number => from + Math.random() * (to - from)

function letFeathersFly(ui: UI, bt: BattleScreenState, u: BattleUnit): void {
  const { feathers } = shownOf(bt)
  const { x, y } = ui.unitPos(u)
  for (let i = 0; i < FEATHERS.kill && feathers.length < FEATHERS.most; i++) {
    feathers.push({
      x: x + between(-28, 28),
      y: y + between(-24, 24),
      t: between(0.7, 1.2),
      v: between(14, 32),
      ph: between(0, 6),
    })
  }
}

showEvents({
  drelmscore(ui, { v }, bt) {
    const battle = inDrelm(ui)
    if (!battle) return
    const shown = shownOf(bt)
    const before = drelmOtherScore(ui, battle) + shown.score
    shown.score += v
    TUN.stars.forEach((least, i) => {
      if (before >= least || before + v < least) return
      shown.starT[i] = 1
      ui.sfx('drelmstar')
    })
  },

  drelmkill(ui, { u, v }, bt) {
    shownOf(bt).kills++
    floatAt(ui, u, `+${fmt(v)}`, TALE.gold, special(u.id) ? 15 : 12)
    letFeathersFly(ui, bt, u)
    ui.sfx('drelmpage')
    // The tag of a boss counts them.
    for (const foe of bt.foes) if (foe.data.boss) bt.conditions.delete(foe)
  },

  drelmshat(ui, { u, n }) {
    u.dShat = n
    floatAt(ui, u, `Раскол ×${n}`, TALE.lilac, 11)
  },

  drelmhold(_ui, { u }, bt) {
    u.dHp = u.hp
    if (bt.drelmHeld) return
    bt.drelmHeld = true
    say(bt, `Риторика: босс не падёт, пока не побеждено ${TUN.eloq} врагов.`, 1.8, true)
  },

  drelmeloq(ui, { u }, bt) {
    u.dEloqOff = true
    shout(bt, 'РИТОРИКА СНЯТА', `Босс получает на ${100 * TUN.eloqVuln}% больше урона`, '#ffb060', 1.1)
    shakeAtLeast(bt, 6)
    ui.sfx('break')
  },

  drelmcycle(ui, { n }, bt) {
    shownOf(bt).cyc = n
    const last = n >= (inDrelm(ui)?.opts.drelm.cycles ?? 0)
    if (last) say(bt, 'Последний цикл', 1.2, true)
    ui.sfx(last ? 'drelmlast' : 'select')
  },
})
