// The English of what the battle screen shows of the agency.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Связка «Врофета»': 'Vrofetha Link',
  'Рядом коллега или герой той же стихии: у агентов действует первая бонусная способность.':
    'A colleague or a hero of the same element is near: the first bonus ability of the agents is at work.',
  'ЦЕПОЧКА АТАК!': 'CHAIN ATTACK!',
  'Без цепочки': 'No chain',
  '+10 энергии': '+10 Energy',
})
