// The English of Zyzeth's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Each title is followed by its text, in the order of the fragments in picture.ts, and the keys
// must equal the Russian there to the last mark. Some words echo on purpose of sense: “hold”
// returns as “held it still” and “Hold this”, and “next” is also in the name of her ultimate in
// row.en.ts, so reword them together.
addEnDict({
  'Памятник в снегу': 'Memorial in the Snow',
  Полынья: 'Hole in the Ice',
  'В двенадцать лет она ушла под лёд. Вытащил старый сторож катка.':
    'At twelve she went under the ice. The old keeper of the rink pulled her out.',
  'Вдох, стоп, выдох': 'In, Hold, Out',
  'Он заново учил её дышать. В этом «стоп» она теперь и работает.':
    'He taught her to breathe again. That “hold” is where she works now.',
  'Тысяча снежинок': 'A Thousand Snowflakes',
  'Задавал рубить снежинки. А после у него всегда оказывался лишний ужин.':
    'He set her to cutting snowflakes. Afterwards he always had a supper to spare.',
  'Морозный излом': 'Frost Fracture',
  'Первую каверну она закрыла одним ударом. Он держал её изнутри.':
    'She closed her first cavern with one stroke. He held it still from inside.',
  'Две чашки': 'Two Cups',
  'Раз в год она ужинает у камня. В этот день «следующей» не бывает.':
    'Once a year she has supper by the stone. On that day there is no “next”.',
  'Меч сторожа': "The Keeper's Sword",
  'Меч он отдал ей у самого входа, сказал: «Подержи». Она держит.':
    'He gave her the sword at the very entrance. “Hold this,” he said. She does.',
})
