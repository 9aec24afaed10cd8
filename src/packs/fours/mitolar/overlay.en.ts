// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The gauge's hint is one string in overlay.ts; here each of its two sentences is a key of its
// own.
addEnDict({
  'Копится, когда отряд снимает стойкость.': 'Builds up as the party reduces Toughness.',
  'При полной Карме цепи бьют 3 раза.': 'At full Karma the chains strike 3 times.',
})
