// The English of Vaglol's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Translates the picture's title and the names and captions of its six fragments, keyed by the
// exact Russian of picture.ts. The captions run on as one story: the old man comes in with the far
// cloud, and the next three call him only "he" or "him". Rewording or reordering one of them can
// therefore leave a pronoun in its neighbours without an owner.
addEnDict({
  'Причал над облаками': 'Mooring Above the Clouds',
  'Лодка под парусом': 'The Sailing Boat',
  'К последнему фонарю она летает с полным баком. Мимо предпоследнего.':
    'She flies to the last lamp on a full tank, straight past the last but one.',
  'Дальнее облако': 'The Far Cloud',
  'Он не красный и не зелёный. Просто жёлтое окошко, а в нём старик.':
    'It is neither red nor green. Just a yellow window with an old man in it.',
  'Красный змей': 'The Red Kite',
  'Старик машет всем, кто улетает. Обратно мимо него не пролетал никто.':
    'He waves to all who fly out. Nobody had ever flown past him the other way.',
  'Жёлтый змей': 'The Yellow Kite',
  'Она оглянулась, увидела, что он всё ещё машет, и заложила разворот.':
    'She looked back, saw that he was still waving, and banked hard round.',
  'Дощатый причал': 'The Wooden Pier',
  'Теперь возит ему газеты и пирожки. В журнале пишет: «Встречный ветер».':
    'Now she brings him papers and pies. In the log she writes: "Headwind."',
  Швартов: 'Mooring Line',
  'Садиться ей нельзя, права отберут. Поэтому старик держит её за швартов.':
    'If she lands she loses her licence, so the old man holds her by the rope.',
})
