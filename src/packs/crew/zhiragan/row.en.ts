// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Профилактика: 'Prevention',
  'Вода, сон и не спорить': 'Water, Sleep, No Arguing',
  'Дождь из тыквы': 'Rain from a Gourd',
  'Союзники с Оживлением лечатся при ударе на 5,4% макс. HP Жираган. Один раз за бой спасает павшего союзника и восстанавливает ему 18% своих макс. HP.':
    "Invigorated allies restore 5.4% of Zhiragan's Max HP when hit. Once in a battle she saves a falling ally and restores 18% of her Max HP to them.",
  'По капле каждому': 'A Drop for Each',
  'Все союзники получают Оживление на 2 хода.': 'All allies are Invigorated for 2 turns.',
  'Выписать рецепт': 'Write a Prescription',
  'Старшая здесь я': 'I Am the Elder Here',
  'Тыква эликсира!': 'Elixir Gourd!',
  Оживление: 'Invigorated',
  'Запас здоровья': 'Health in Reserve',
  'Лечение сверх меры повышает макс. HP союзника на 10% на 2 хода.':
    "Healing beyond full HP raises the ally's Max HP by 10% for 2 turns.",
  'Ещё глоток': 'Another Sip',
  'Оживление срабатывает на 1 раз больше.': 'Invigoration heals 1 more time.',
  'Постельный режим': 'Bed Rest',
  'Союзники с Оживлением получают на 10% меньше урона.': 'Invigorated allies take 10% less DMG.',
  Выписаны: 'Discharged',
  'Союзник, который здоров в конце Оживления, восстанавливает 8 энергии.':
    'An ally with full HP at the end of Invigoration restores 8 Energy.',
  'Слушаться старших': 'Respect Your Elders',
  'После абсолютной техники лечение +15% на 2 хода.': 'After the Ultimate healing +15% for 2 turns.',
  'Прошение об отставке': 'Letter of Resignation',
  'Горькое помогает': 'Bitter Works Better',
  'Лечение навыком повышает урон союзника на 10% на 2 хода, не больше 30%.':
    "Healing with the Skill raises the ally's DMG by 10% for 2 turns, up to 30%.",
  'Облако для осмотров': 'A Cloud for House Calls',
  'Вторая тыква': 'The Second Gourd',
  'Талант спасает союзников на 1 раз больше.': 'The Talent saves allies 1 more time.',
  Жираган: 'Zhiragan',
})
