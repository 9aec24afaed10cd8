// The English of what battles show of this hero.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'С колена': 'On One Knee',
  'Каждый уровень: урон +25%. Растёт от обычных атак, навык сбрасывает.':
    'Each level: DMG +25%. Grows with Basic Attacks; the Skill resets it.',
  'Каждая звезда усиливает абсолютную технику на 50%.': 'Each star strengthens the Ultimate by 50%.',
})
