// Pugrigre: luck, quick fingers and a good rope.
import { TUNING } from '../../core/tuning.ts'
import { techniques } from '../kit.ts'

techniques({
  pugrigreTech(battle, src) {
    for (const u of battle.livingAllies) battle.advance(u, 0.25)
    battle.gainPunch?.(TUNING.pugrigreTechPunch, src)
  },
})
