// Who holds Taiplo's Benediction.
import { pct } from '../../../battle/formats.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { TUNING } from '../../../core/tuning.ts'
import { holds } from '../../tools.ts'
import { BENE } from './row.ts'

// Tags allies who hold the Benediction and describes its extra hit on screen, asking the battle
// for the current strength and falling back on the tuned value if there is no answer.
onScreen('taiplo', {
  allyTags: (u) => [holds(u, BENE) && 'Благосл.'],
  anyStates(u, battle) {
    const taiplo = holds(u, BENE) && battle.ally('taiplo')
    // Holding the status is not enough: Taiplo's own `bene` flag must point at this very unit.
    if (!taiplo || taiplo.flags.bene !== u) return []
    const hit = battle.ask('bene', taiplo)?.hit ?? TUNING.beneHit
    return [{ name: BENE, text: `За атаками героя следует электрический удар в ${pct(hit)} его атаки.` }]
  },
})
