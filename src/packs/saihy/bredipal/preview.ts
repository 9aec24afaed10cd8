// What a stitch adds to a preview: the one that holds, or the one that the command is about to make.
import { saihy } from '../members.ts'
import { echoOptions, stitchPartner, stitchShare, tailor } from './rules.ts'

saihy({
  /** Every hit has its echo on the other end of the thread. */
  foresee(battle, draft) {
    const { row, add } = draft
    draft.add = (src, foe, m, o) => {
      const stitcher = tailor(battle)
      const partner = stitchPartner(battle, foe)
      if (!stitcher || !partner) return add(src, foe, m, o)
      const struck = row(foe)
      const far = row(partner)
      const share = stitchShare(battle, stitcher, src, o)
      const { lo, hi } = struck
      add(src, foe, m, o)
      const echoed = { lo: far.lo + Math.round((struck.lo - lo) * share), hi: far.hi + Math.round((struck.hi - hi) * share) }
      // The toughness is that of a hit; the damage passes no formula.
      add(src, partner, 0, echoOptions(src, o))
      Object.assign(far, echoed)
    }
  },
})
