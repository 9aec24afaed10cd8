// Fytry: six notes call her singer to the stage.
import { techniques } from '../kit.ts'

techniques({
  fytryTech(battle, src) {
    battle.writeNote?.(src, 'cad')
    battle.writeNote?.(src, 'cad')
  },
})
