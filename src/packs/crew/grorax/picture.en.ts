// The English of Grorax's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the title and the six pairs of heading and text in picture.ts, and must change
// together with them. Two figures are tied to other places: 1,100 renders the number the Russian
// spells out in words, and the 100 of the sign is also painted on the board in the picture, where
// no translation reaches it.
addEnDict({
  'Холм у старого замка': 'Hill by the Old Castle',
  'Крылатый кот': 'The Winged Cat',
  'За час до взрыва Толим облетает холм и будит всех, кто там живёт.':
    'An hour before the blast Tolim circles the hill and wakes all who live on it.',
  'Посох с рубином': 'Staff with a Ruby',
  'Посохом она стучит в каждую нору. Ежей выносит в шляпе.':
    'She knocks at every burrow with her staff. Hedgehogs are carried out in the hat.',
  'Лишний круг': 'The Needless Circle',
  'Заклинанию круг не нужен. Он показывает жукам, докуда бежать.':
    'The spell needs no circle. It shows the beetles how far to run.',
  'Жилец старого замка': "The Castle's Lodger",
  'В замке живёт глухой призрак. Её взрыв — всё, что он слышит за день.':
    'A deaf ghost lives in the castle. Her blast is all that he hears in a day.',
  'Тетрадь побед': 'Notebook of Victories',
  'С конца тетради идёт другой счёт: «Пострадавших нет». Тысяча сто раз.':
    'From the back of the book runs another score: “Nobody hurt”, 1,100 times.',
  'Табличка «100»': 'The Sign with 100',
  'Её выставили у ворот замка, почерк просвечивает. Не засчитано, но хранится.':
    'It was left at the castle gate, in a see-through hand. Unofficial, but kept.',
})
