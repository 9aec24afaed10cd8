// The English of Trikeshal's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Titles and stories are separate entries, and their keys repeat the frags of picture.ts. The
// stories make one tale when read in order: the "it" of the gate, and the thing thrown off the
// wall in the last one, are the mitten of the first. A new wording of one has to leave the others
// understandable.
addEnDict({
  'Ворота Мабрески': 'Gates of Mabreska',
  Щит: 'Shield',
  'С изнанки щит обит войлоком. К войлоку приколота детская варежка.':
    "The shield is lined with felt. A child's mitten is pinned to the lining.",
  'Пост у ворот': 'Post at the Gate',
  'Он нашёл её в первом карауле, снаружи ворот. Ещё тёплую.':
    'He found it on his first watch, outside the gate. It was still warm.',
  'Городская стена': 'City Wall',
  'Трое суток ходил вдоль стены и звал, отморозил уши. Никого.':
    'For three days he walked the wall, calling, and his ears froze. Nobody came.',
  'Знамя Типлажу': 'Banner of Thyplazhu',
  'Под знаменем он присягнул, что больше в этом городе никто не озябнет.':
    'Under this banner he swore that no one in the city would be cold again.',
  'Морозный удар': 'Frost Punch',
  'Мороз он с тех пор забирает себе. Копит в кулаке, выдаёт врагам.':
    'He has taken the frost on himself ever since, and saves it up for the enemy.',
  Стражники: 'The Guards',
  'Левый стражник в детстве кинул варежку со стены. Всё не решится сказать.':
    "The guard on the left threw it off the wall as a boy. He still daren't say.",
})
