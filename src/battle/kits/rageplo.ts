// Rageplo: every blow at her is a joy.
import { techniques } from '../kit.ts'

techniques({
  rageploTech(battle, src) {
    battle.taunt(src, 2)
    battle.gainEcstasy?.(src, 3)
  },
})
