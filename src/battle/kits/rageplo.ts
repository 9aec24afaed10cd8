// Rageplo: misses whatever can move, until enough blows have brought her to the height of joy.
import { TUNING } from '../../core/tuning.ts'
import { effects, kit, techniques } from '../kit.ts'

kit('rageplo', {
  ability(_battle, { kit, flags }, kind) {
    const ready = kind === 'basic' && (flags.ecstasy ?? 0) >= TUNING.ecstasyMax
    return ready && kit.enhanced ? { ab: kit.enhanced, kind: 'enhanced' } : undefined
  },

  autoTarget(battle, _u, foes) {
    const still = foes.filter((foe) => battle.immobile(foe))
    return still.sort((a, b) => a.hp - b.hp)[0]
  },
})

effects({
  /** A blow that only hits what can't get out of its way. */
  swing(battle, { m = 0, def, tough }, src, { actor, kind, targets, hits }) {
    const { main } = targets
    if (!main) return
    if (battle.immobile(main)) {
      hits.add(main)
      battle.hit(src, main, m, { plusDef: def, kind, tough: tough ?? battle.toughFor(kind, true) })
    } else {
      battle.push({ t: 'miss', u: main })
      battle.elFailed?.(actor)
    }
  },
})

techniques({
  rageploTech(battle, src) {
    battle.taunt(src, 2)
    battle.gainEcstasy?.(src, 3)
  },
})
