// The English of cards.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English of the card notes sentence by sentence, so the CRIT Boost note, being two
// sentences, takes two entries.
addEnDict({
  'Единица боевого духа: +3% атаки и защиты, всего до 35.': 'Each point of Grit: ATK and DEF +3%, up to 35 points.',
  'Единица крит. усиления: +6% шанса крита и +12% крит. урона.': 'Each CRIT Boost: CRIT Rate +6% and CRIT DMG +12%.',
  'Любой удар врага снимает его.': 'Any blow from an enemy takes them all.',
  'Бонус-атаки не в счёт.': 'Follow-ups do not count.',
})
