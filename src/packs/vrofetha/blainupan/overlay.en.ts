// The English of what battles show of this hero.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Растёт от обычных атак. Полная открывает Гром, а навык снимает больше стойкости.':
    'Grows with Basic Attacks. When full it opens Thunder, and the Skill takes more Toughness.',
  'Обычная атака и Гром наносят на 45% больше урона.': 'The Basic Attack and Thunder deal 45% more DMG.',
  'Серия 3': 'Series 3',
})
