// Grethax Rupagar, the sky city.
import { addEnDict } from '../../record.ts'

// Decimal commas in the Russian keys become points in English, as 5,4% turns into 5.4%; the key
// must keep its comma. The 18% restored to a saved ally is measured by Zhiragan's own Max HP,
// which the Russian своих shows, so "her Max HP" must not become "their". Unity is named by the
// Skill text and again by the talent that explains the swords and how it ends, so both need the
// same term. Оживление is rendered as the adjective Invigorated in both places.
addEnDict({
  'Проба баланса': 'Balance Test',
  'Этот тоже последний': 'This One Is the Last, Too',
  'Урон 210% и состояние Единение: шанс крита +20%, крит. урон +30%, мечи следуют за атаками.':
    '210% DMG and the state Unity: CRIT Rate +20%, CRIT DMG +30%, the swords follow his attacks.',
  'Вся коллекция': 'The Whole Collection',
  'В Единении после атаки с шансом 50% следует удар мечей: ледяной урон в 50% атаки и заморозка с шансом 65%. Удар врага прерывает Единение.':
    "In Unity an attack is followed by the swords with a 50% chance: Ice DMG of 50% of ATK and Freeze with a 65% chance. An enemy's hit ends Unity.",
  'Заточено с утра': 'Sharpened This Morning',
  'Урон Бигар по врагам, у которых не меньше половины здоровья, повышается на 30% на 2 хода.':
    "Bigar's DMG to enemies with at least half of their HP rises by 30% for 2 turns.",
  'Похвалить оружие': 'Praise Their Weapon',
  'Честное слово': 'Word of Honour',

  Профилактика: 'Prevention',
  'Вода, сон и не спорить': 'Water, Sleep, No Arguing',
  'Дождь из тыквы': 'Rain from a Gourd',
  'Союзники с Оживлением лечатся при ударе на 5,4% макс. HP Жираган. Один раз за бой спасает павшего союзника и восстанавливает ему 18% своих макс. HP.':
    "Invigorated allies restore 5.4% of Zhiragan's Max HP when hit. Once in a battle she saves a falling ally and restores 18% of her Max HP to them.",
  'По капле каждому': 'A Drop for Each',
  'Все союзники получают Оживление на 2 хода.': 'All allies are Invigorated for 2 turns.',
  'Выписать рецепт': 'Write a Prescription',
  'Старшая здесь я': 'I Am the Elder Here',
})
