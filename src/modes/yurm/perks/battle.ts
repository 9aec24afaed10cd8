// What the perks do in a fight.
import { Battle } from '../../../battle/battle.ts'
import { wrap } from '../../../core/extend.ts'

const FAUNA = { dr: 0.1, lucky: 0.1 }
const SAFETY = 1.1

wrap(
  Battle,
  'yurmKitsStart',
  (previous) =>
    function () {
      previous.call(this)
      const { dr = 0, fauna, thanks } = this.yurm?.perk ?? {}
      const v = dr + (fauna ? FAUNA.dr : 0)
      if (v) for (const u of this.allies) u.buffs.push({ s: 'dr', v, turns: 999, perm: true, name: 'Преимущества' })
      if (thanks) this.sp = Math.min(this.spMax, this.sp + 1)
    },
)

wrap(
  Battle,
  'yurmKitsAmp',
  (previous) =>
    function (w, tgt, o) {
      const amp = previous.call(this, w, tgt, o)
      return this.yurm?.perk?.safety ? (1 + amp) * SAFETY - 1 : amp
    },
)

wrap(
  Battle,
  'yurmKitsLucky',
  (previous) =>
    function (w) {
      const { ch, dmg } = previous.call(this, w)
      return { ch, dmg: this.yurm?.perk?.fauna ? dmg + FAUNA.lucky : dmg }
    },
)
