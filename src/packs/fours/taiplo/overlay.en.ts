// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the tag and the state text in overlay.ts.
addEnDict({
  'Благосл.': 'Blessed',
  'За атаками героя следует электрический удар в 40% его атаки.':
    "The hero's attacks are followed by an Electric hit of 40% of their ATK.",
})
