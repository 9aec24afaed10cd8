// Brigevro, the city underneath.
import { addEnDict } from '../../record.ts'

// A label built from two others needs an entry of its own: Quiet and Five Lamps exist separately,
// yet the joined form with the full stop is a third key. The +80% boost of Vegyx is quoted in
// three entries, which must agree. Катаклизьма departs from the usual spelling катаклизм and
// Cattaclism mirrors that, so a spellchecker would change the key and lose the pun. Vaiho's
// threshold includes 30% itself, hence "30% HP or less". Russian verbs in the present tense show
// no gender, so "she" for Todrem comes from the English side and has to stay consistent.
addEnDict({
  'Погасить лампу': 'Put Out the Lamp',
  'Пять ламп': 'Five Lamps',
  'Без шума': 'No Noise',
  'Ночь бабочек': 'Night of Butterflies',
  'Получает усиление таланта (урон +80%) и наносит врагу урон 425%.':
    "Gains her Talent's boost (DMG +80%) and deals 425% DMG to the enemy.",
  'Сразив врага, Вегикс получает дополнительный ход, а её урон повышается на 80% на 1 ход.':
    'When Vegyx defeats an enemy, she gains an extra turn and her DMG rises by 80% for 1 turn.',
  Тихо: 'Quiet',
  'В начале боя Вегикс получает усиление таланта: урон +80% на 1 ход.':
    "Vegyx starts the battle with her Talent's boost: DMG +80% for 1 turn.",
  'Встать за спиной': 'Stand Behind Them',
  'Тихо. Пять ламп': 'Quiet. Five Lamps',

  'Лёгкий укольчик': 'A Tiny Little Jab',
  'Приём без очереди': 'No Waiting Room',
  'Общий осмотр': 'General Check-Up',
  'Союзников, у которых осталось не больше 30% здоровья, Вайхо лечит на 50% сильнее.':
    'Vaiho heals allies with 30% HP or less by 50% more.',
  'Скажите «а»': 'Say "Ah"',
  'Садитесь, садитесь': 'Sit Down, Sit Down',
  'Показать шприц': 'Show the Syringe',

  'Лопатой по лбу': 'Shovel to the Forehead',
  'Поджигай!': 'Light It Up!',
  Катаклизьма: 'Cattaclism',
  'Урон 390% выбранному врагу. Следующий навык становится усиленным.':
    '390% DMG to a single enemy. The next Skill is the enhanced one.',
  'Гнев Великого Мрака': 'Wrath of the Great Gloom',
  'Атакуя горящего врага, Тодрем наносит ещё один огненный удар в 100% атаки и восстанавливает 5 энергии.':
    'When Todrem attacks a burning enemy, she strikes again for Fire DMG of 100% of ATK and regains 5 Energy.',
  'Костёр Вуртанов': 'Vurtany Campfire',
  'Все враги горят 2 хода: 35% атаки Тодрем за ход.': "All enemies burn for 2 turns: 35% of Todrem's ATK a turn.",
  'Принять в банду': 'Recruit to the Gang',
  'Поделиться печеньем': 'Share a Biscuit',

  'Это Тресодрун сам': 'Tresodrun Did It',
  'Он только помахал': 'He Was Only Waving',
  'Урон 100% всем врагам, врагам с Меткой Тресодрун ещё 80%. Метки снимаются.':
    '100% DMG to all enemies, another 80% to enemies with a Tresodrun Mark. The Marks are removed.',
  'Семейный совет': 'Family Council',
  'На 2 хода получает на 25% меньше урона и чаще привлекает врагов. Следующие 2 ответа Тресодрун усилены и бьют соседей.':
    "Takes 25% less DMG and draws more attacks for 2 turns. Tresodrun's next 2 counters are enhanced and strike adjacent targets.",
  'За спиной Тресодрун': 'Behind Tresodrun',
  'Бигрот получает на 10% меньше урона. Когда враг бьёт её, Тресодрун отвечает физическим уроном в 160% атаки и ставит Метку.':
    'Bigroth takes 10% less DMG. When an enemy hits her, Tresodrun counters with Physical DMG of 160% of ATK and leaves a Mark.',
  'Он спрашивает, кто там': "He Asks Who's There",
  'Тресодрун наносит всем врагам урон в 80% атаки Бигрот, а она 2 хода привлекает их удары.':
    "Tresodrun deals DMG of 80% of Bigroth's ATK to all enemies, and she draws their attacks for 2 turns.",
  'Спрятаться за робота': 'Hide Behind the Robot',
  'Пусть скажет он': 'Let Him Say It',
})
