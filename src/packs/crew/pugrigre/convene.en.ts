// The English of convene.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кхе! Буль!': 'Hack! Blub!',
  'Опять жабы?!': 'Toads? Again?!',
  'Это я… призвал?': 'Did I… summon that?',
  ква: 'ribbit',
  'АНАЛИЗ РЕЗОНАНСА': 'RESONANCE SCAN',
  Ловкость: 'Agility',
  Магия: 'Magic',
  Интеллект: 'Intellect',
  'РЕЗОНАТОР?': 'RESONATOR?',
})
