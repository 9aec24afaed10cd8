import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { hdNew } from '../../run/solo.ts'
import { fresh } from '../test-veteran.ts'

const draft = (play: string, mode?: string) =>
  fresh((ui: UI) => {
    hdNew(ui.game!, { seed: 12, mode })
    ui.openHdDraft()
  }, play)

export default {
  'hd-draft': draft('Enter 0.2 ArrowRight KeyR 0.6'),
  'hd-draft-spin': draft('0.6'),
  'hd-draft-build': draft('1.2', 'custom'),
  'hd-draft-card': draft('1.2 KeyC 0.2'),
} satisfies Looks
