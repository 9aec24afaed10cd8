// What a stitch adds to a preview: the one that holds, or the one that the command is about to make.
import { Battle } from '../../../battle/battle.ts'
import type { AddHit, Draft } from '../../../battle/turns/preview-rows.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { wrap } from '../../../core/extend.ts'
import { echoOptions, stitchPartner, stitchShare } from './rules.ts'

/** Adds a hit, and its echo on the other end of the thread. */
const echoing =
  (battle: Battle, tailor: BattleUnit, { row }: Draft, add: AddHit): AddHit =>
  (src, foe, m, o) => {
    const partner = stitchPartner(battle, foe)
    if (!partner) return add(src, foe, m, o)
    const struck = row(foe)
    const far = row(partner)
    const share = stitchShare(battle, tailor, src, o)
    const { lo, hi } = struck
    add(src, foe, m, o)
    const echoed = { lo: far.lo + Math.round((struck.lo - lo) * share), hi: far.hi + Math.round((struck.hi - hi) * share) }
    // The toughness is that of a hit; the damage passes no formula.
    add(src, partner, 0, echoOptions(src, o))
    Object.assign(far, echoed)
  }

wrap(
  Battle,
  'previewEffect',
  (previous) =>
    function (f, src, draft) {
      const tailor = this.tailor()
      if (!tailor) return previous.call(this, f, src, draft)
      const { add } = draft
      draft.add = echoing(this, tailor, draft, add)
      previous.call(this, f, src, draft)
      draft.add = add
    },
)
