// The English of what the battle screen shows of the agency.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Связка «Врофета»': 'Vrofetha Link',
  'Рядом коллега или герой той же стихии: у агентов действует первая бонусная способность.':
    'A colleague or a hero of the same element is near: the first bonus ability of the agents is at work.',
  'ЦЕПОЧКА АТАК!': 'CHAIN ATTACK!',
  'Без цепочки': 'No chain',
  'Растёт от обычных атак. Полная открывает Гром, а навык снимает больше стойкости.':
    'Grows with Basic Attacks. When full it opens Thunder, and the Skill takes more Toughness.',
  'Обычная атака и Гром наносят на 45% больше урона.': 'The Basic Attack and Thunder deal 45% more DMG.',
  'Патроны в кейсе': 'Shots in the Case',
  'Пока они есть, обычная атака задевает соседей и продлевает поле.':
    'While they last, the Basic Attack hits adjacent targets and extends the field.',
  'Защита −20%. Все враги считаются соседями цели.': 'DEF −20%. All enemies count as adjacent to the target.',
  'Первому клиенту': 'First Customer',
  'С колена': 'On One Knee',
  'Серия 3': 'Series 3',
  '+10 энергии': '+10 Energy',
  'Поле · 3': 'Field · 3',
  'Защ −20%': 'DEF −20%',
  'Каждый уровень: урон +25%. Растёт от обычных атак, навык сбрасывает.':
    'Each level: DMG +25%. Grows with Basic Attacks; the Skill resets it.',
  'Каждая звезда усиливает абсолютную технику на 50%.': 'Each star strengthens the Ultimate by 50%.',
  'Союзник, который ходит следующим, получит 20 энергии.': 'The next ally to act gains 20 Energy.',
})
