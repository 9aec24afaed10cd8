// The English of Dashas's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Entries go in pairs, a keepsake's title and then its story, in the order of `frags` in
// picture.ts, whose strings are the keys. One-word titles such as Лук can stand without quotes
// because they are valid property names; a title with a space cannot.
addEnDict({
  'Осколок льда': 'Shard of Ice',
  'Во льду ей снился дом. Какой — забыла, помнит только, что там шумели.':
    'In the ice she dreamed of home. All she remembers is that it was noisy.',
  Фотоаппарат: 'Camera',
  'Последний кадр каждой плёнки она не тратит. Бережёт для дома.':
    'She never spends the last frame of a roll. That one is saved for home.',
  'Гирлянда снимков': 'String of Snapshots',
  'Чужих домов она сняла триста. В каждом тайком прислушивалась.':
    'She has shot three hundred homes, and secretly listened in every one.',
  'Снимок белой планеты': 'The White Planet',
  'Столько льда, и она всю ночь ждала, что сердце ёкнет. Не ёкнуло.':
    'So much ice, and all night she waited for her heart to skip. It did not.',
  Лук: 'Bow',
  'Руки помнят, как закрывать кого-то собой. Значит, было кого.':
    'Her hands remember shielding someone. So there was someone to shield.',
  'Общее фото': 'Group Photo',
  'Все галдели, а в плёнке оставался один кадр. Она нажала не раздумывая.':
    'Everyone was shouting, and one frame was left. She pressed without a thought.',
})
