// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пробный камень': 'A Probing Stone',
  'Угол занят': 'The Corner Is Taken',
  'Урон 100% по всем врагам. Зантрувел получает ещё 2 удара.': '100% DMG to all enemies. Zantruvel gains 2 more strikes.',
  'Окружение завершено': 'The Ring Is Closed',
  'Урон 200% по всем врагам. Зантрувел получает ещё 3 удара.': '200% DMG to all enemies. Zantruvel gains 3 more strikes.',
  'Дух Зантрувел ходит сам: от 3 до 10 ударов молнией по случайным врагам, по 66% атаки, соседям четверть. Его скорость 60 и ещё 10 за каждый удар сверх трёх.':
    'The spirit Zantruvel takes turns of his own: 3 to 10 lightning strikes on random enemies for 66% of ATK each, a quarter of that to their neighbours. His SPD is 60, and 10 more for each strike above three.',
  'Фора в три камня': 'Three Stones Ahead',
  'Зантрувел начинает бой с 3 лишними ударами.': 'Zantruvel begins the battle with 3 extra strikes.',
  Переждать: 'Wait Them Out',
  'Длинная лестница': 'The Long Ladder',
  'Если у Зантрувел не меньше 6 ударов, их крит. урон +25%.': 'When Zantruvel has at least 6 strikes, their CRIT DMG +25%.',
  'Война подождёт': 'The War Can Wait',
  'Абсолютная техника задерживает врагов на 10%.': 'The Ultimate delays enemies by 10%.',
  'Соседние пункты': 'Adjacent Points',
  'Соседи цели получают 45% удара Зантрувел вместо 25%.':
    "The target's neighbours take 45% of each of Zantruvel's strikes instead of 25%.",
  'Право хода': 'The Initiative',
  'После хода Зантрувел Клехогит ходит на 20% раньше.': "After Zantruvel's turn, Klehogyth acts 20% sooner.",
  'Подпись под приговором': 'Signature on the Sentence',
  'Время на раздумье': 'Time to Think',
  'Каждый удар Зантрувел задерживает цель на 2%.': "Each of Zantruvel's strikes delays its target by 2%.",
  'Пустое место напротив': 'The Empty Seat Opposite',
  'Последнее дыхание группы': 'The Last Liberty',
  'Цели Зантрувел получают на 20% больше урона 2 хода.': "Zantruvel's targets take 20% more DMG for 2 turns.",
  'Зантрувел ждёт генерала': 'Zantruvel awaits the general',
  'Удары Зантрувел': "Zantruvel's Strikes",
  'Столько раз дух ударит в свой ход. Чем их больше, тем раньше он ходит.':
    'The spirit strikes this many times on his turn. The more there are, the sooner he acts.',
  'Следующий ход Зантрувел сильнее.': "Zantruvel's next turn is stronger.",
  ВАРДОСТ: 'VARDOST',
  'Клехогит призывает духа': 'Klehogyth calls the spirit',
  'Ударов в свой ход: 1': 'Hits per own turn: 1',
})

addEnPhrases({
  'Удары {n}': 'Strikes {n}',
  'Зантрувел: {n} удар': 'Zantruvel: {n} strike',
  'Зантрувел: {n} удара': 'Zantruvel: {n} strikes',
  'Зантрувел: {n} ударов': 'Zantruvel: {n} strikes',

  'Зантрувел × {n}': 'Zantruvel × {n}',
})
