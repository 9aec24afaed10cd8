import type { Looks } from '../../../look.ts'
import { rich } from '../../../world/rich-save.ts'

const card = (key: string, node: string, play = ''): Looks[string] =>
  rich(
    (ui) => {
      ui.openChars(key)
      ui.openSkillFocus(undefined, node)
    },
    `0.1 ${play} 0.4`.replace('  ', ' '),
  )

export default {
  skills: card('dashas', 'skill'),
  'skills-preview': card('bigar', 'talent', 'BracketLeft'),
  'skills-forms': card('zyzeth', 'basic', 'KeyZ'),
  'skills-stats': card('rageplo', 'ult', 'Tab'),
  'skills-contact': card('hook', 'contact'),
  'skills-fusions': card('grobrax', 'fusions', 'ArrowRight'),
} satisfies Looks
