// The English of what battles show of this hero.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs the Russian tags and gauge notes that overlay.ts builds with their English. The keys
// repeat that wording, and those with a figure hold one sample of it: +5% is what 5 Answers give.
addEnDict({
  Вдохновение: 'Inspiration',
  'Каждое усиливает один навык: после волн идёт вывод по всем врагам.':
    'Each enhances one Skill: the waves end in a conclusion on all enemies.',
  Интерпретация: 'Interpretation',
  'Усиливает вывод Лоплас. Когда враг падает, переходит к другому.':
    'Strengthens the conclusion of Loplas. Passes to another enemy when this one falls.',
  'Конус усиливает и урон навыка.': 'The cone raises Skill DMG too.',
  'Вдх 1': 'Insp 1',
  'Отв 1': 'Ans 1',
  'Инт. 1': 'Int. 1',
  'Множитель абсолютной техники +5%.': 'Multiplier of the Ultimate +5%.',
})
