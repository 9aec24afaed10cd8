// The English of what the battle screen shows of the test heroes.
import { addEnDict } from '../../core/english/record.ts'

// Gathers the tag and gauge texts of more than one hero. Loplas's entries stand in
// loplas/overlay.en.ts too, with the same English, so change both together. The rest speak of a
// Zone, of Max HP and of strikes that answer an ally. Keys with a 1 are samples of texts that
// carry a count.
addEnDict({
  Вдохновение: 'Inspiration',
  'Каждое усиливает один навык: после волн идёт вывод по всем врагам.':
    'Each enhances one Skill: the waves end in a conclusion on all enemies.',
  Интерпретация: 'Interpretation',
  'Усиливает вывод Лоплас. Когда враг падает, переходит к другому.':
    'Strengthens the conclusion of Loplas. Passes to another enemy when this one falls.',
  'Конус усиливает и урон навыка.': 'The cone raises Skill DMG too.',
  'Ударит всех врагов после абсолютной техники союзника, раз за каждого.':
    'Strikes all enemies after the Ultimate of an ally, once for each.',
  'Макс. HP выше, пока открыта Зона.': 'Max HP is higher while the Zone is open.',
  'Вдх 1': 'Insp 1',
  'Отв 1': 'Ans 1',
  'Инт. 1': 'Int. 1',
  'Зона 1': 'Zone 1',
  'Осв 1': 'Cons 1',
  'Множитель абсолютной техники +5%.': 'Multiplier of the Ultimate +5%.',
  'За каждую цель атаки союзника бьёт на 12% её макс. HP.': 'Strikes for 12% of her Max HP for each target that an ally attacks.',
})
