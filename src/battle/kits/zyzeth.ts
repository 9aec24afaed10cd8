// Zyzeth: frost for her, and a flame of ice on whoever she strikes.
import { techniques } from '../kit.ts'

techniques({
  zyzethTech(battle, src) {
    battle.gainFrost?.(src, 3)
    for (const foe of battle.living) battle.icefire?.(src, foe)
  },
})
