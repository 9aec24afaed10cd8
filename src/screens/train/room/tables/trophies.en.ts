// The English of trophies.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// Nine trophies give two entries each, the name and then the description. The lookup text is the
// Russian one and not the `id`, so an edit in trophies.ts, even of a comma, has to be copied into
// the key. The names of worlds in the `world` field have no entries here, and neither do the ids
// and conditions, which are not prose. Where the Russian has «…» inside a text, the English uses
// double quotes within a single-quoted string; a text with an apostrophe is put in double quotes
// instead, as "Tresodrun's Spare Hand" is. Keeping to that spares the escapes.
addEnDict({
  'Король мусорных баков': 'King of the Bins',
  'Бак, корона и яйцо неизвестного назначения. Найдены вместе, в одном переулке. Хидрескан вымыл всё трижды и до сих пор обходит стенд стороной.':
    'A bin, a crown and an egg of unknown purpose, found together in one alley. Hidreskan washed them three times and still gives the stand a wide berth.',
  'Модель поезда': 'Model of the Train',
  'Точная копия, один к двумстам. Квайник собирала её одиннадцать лет. На прошлой неделе в окне второго этажа кто-то зажёг свет.':
    'An exact copy, one to two hundred. Quainyk took eleven years to build it. Last week somebody lit a lamp in its upstairs window.',
  'Золотая копилка': 'Golden Piggy Bank',
  'Единственная свинка, которая не убежала. Внутри звенит одна монета. На всякий случай стенд запирается.':
    'The only piggy that did not run away. One coin rattles inside. The stand is kept locked, just in case.',
  'Диковины без описи': 'Unlisted Curios',
  'Кольцо и два шара. Кайскин не помнит, что они делают, и просит сообщить, если сделают.':
    'A ring and two orbs. Kaiskyn does not remember what they do, and asks to be told if they do it.',
  'Тёплая руда': 'Warm Ore',
  'Кристалл из нижних шахт. Горняки грели о него руки по очереди, а потом по очереди решили, что в дороге он нужнее.':
    'A crystal from the lower mines. The miners took turns warming their hands on it, then took turns deciding it was needed more on the road.',
  'Запасная рука Тресодрун': "Tresodrun's Spare Hand",
  'Прислана с запиской: «ОБЪЕКТ ДАЛЕКО. ПРИНЯТЫ МЕРЫ: РУКА. МОЖНО ПОЖАТЬ».':
    'It came with a note: "SUBJECT IS FAR AWAY. MEASURES TAKEN: HAND. MAY BE SHAKEN."',
  'Звёздный ялик': 'Star Skiff',
  'Модель с верфи, между двумя причальными фонарями. В отличие от большого ялика, достроена.':
    'A model from the shipyard, between two mooring lanterns. Unlike the full-sized skiff, it is finished.',
  'Лист старого древа': 'Leaf of the Old Tree',
  'Первый лист, упавший за всё плавание. К нему приложены печать и справка о том, что падать было разрешено.':
    'The first leaf to fall in the whole voyage. It comes with a seal and a certificate that it was allowed to fall.',
  'Последняя жизнь': 'The Last Life',
  'Жёлтый человечек из восьми точек. Остался лишним, когда все дела в списке вычеркнули. Тратить жалко.':
    'A little yellow man made of eight dots, left over when every job on the list was struck off. Too good to spend.',
})
