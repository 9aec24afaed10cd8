// The English of glaiklor.ts.
import { addEnDict } from '../../english/record.ts'

// Supplies the English for the cones whose passives turn on Glaiklor DMG and Glaiklor Skills.
// Loading the module is what adds the pairs; there is no export to call later. Names of heroes and
// of the game's own terms are spelled out by hand in each value, so a change of spelling has to be
// made in each sentence that uses it, here and in the sibling dictionaries.
addEnDict({
  'Расписка для гориллы': 'Receipt for a Gorilla',
  'Подпись: кошка': 'Signed: the Cat',
  'Шанс крита +#1%, урон Глайклор +#2%. Удар налёта игнорирует #3% защиты.':
    'CRIT Rate +#1%, Glaiklor DMG +#2%. The heist strike ignores #3% of DEF.',
  '«Взято: одна рама. Горилла осталась, ей тут нравится».\nПечать в виде кошки ещё тёплая.':
    '"Taken: one frame. The gorilla stayed, it likes it here."\nThe seal with the cat is still warm.',
  'Чисто случайный клинок': 'A Purely Accidental Blade',
  'Оно само': 'It Did It by Itself',
  'Шанс крита +#1%, скорость +#2%. Урон Глайклор игнорирует #3% защиты. После удачной кражи урон +#4%.':
    'CRIT Rate +#1%, SPD +#2%. Glaiklor DMG ignores #3% of DEF. After a successful theft DMG is +#4%.',
  'Пугригре купил катану, она запуталась в занавеске и победила.\nЗанавеска подала в гильдию жалобу.':
    'Pugrigre bought a katana; it got tangled in a curtain and won.\nThe curtain complained to the guild.',
  'Отпуск начался вчера': 'Holiday Began Yesterday',
  'Меня нет': 'I Am Not Here',
  'Урон Глайклор +#1%. Навык Глайклор игнорирует #2% защиты.': 'Glaiklor DMG +#1%. The Glaiklor Skill ignores #2% of DEF.',
  'Зонтик стоит, стакан холодный, отдыхающий всё ещё собирает чемодан.':
    'The parasol is up, the drink is cold, the holidaymaker is still packing.',
  'Печенье на завтра': "Tomorrow's Biscuit",
  'Я же говорила': 'I Told You So',
  'Шанс крита +#1%. После каждого навыка Глайклор героя урон Глайклор +#1%, до 2 раз за бой.':
    "CRIT Rate +#1%. After each of the hero's Glaiklor Skills Glaiklor DMG is +#1%, up to 2 times a battle.",
  'Немок вытянула карту завтрашнего числа.\nПодруга в шляпе вытянула печенье и осталась довольна больше.':
    "Nemok drew a card with tomorrow's date.\nHer friend in the hat drew a biscuit and was the happier of the two.",
  'Улыбка под шляпкой': 'A Smile under the Cap',
  'Спорный юмор': 'Humour in the Spores',
  'Урон Глайклор +#1%. Навык Глайклор героя: все враги получают на #2% больше урона Глайклор #3 хода.':
    "Glaiklor DMG +#1%. The hero's Glaiklor Skill: all enemies take #2% more Glaiklor DMG for #3 turns.",
  'Грибник наклонился, гриб поздоровался. Домой они пошли вместе.':
    'The mushroom picker bent down, the mushroom said hello. They went home together.',
  'Горилла в золотой раме': 'Gorilla in a Gilt Frame',
  'Главный приз': 'First Prize',
  'Крит. урон +#1%. В начале боя самый крупный враг получает на #2% больше урона 3 хода.':
    'CRIT DMG +#1%. At the start of battle the biggest enemy takes #2% more DMG for 3 turns.',
  'Портрет следит за вами взглядом, а за ним следит Блипефор.':
    'The portrait follows you with its eyes, and Blipefor follows the portrait.',
  'Маска смеётся последней': 'The Mask Laughs Last',
  Дошло: 'Got It',
  'В Миг Плолок урон Глайклор +#1%.': "In Plolok's Moment Glaiklor DMG is +#1%.",
  'Шутку рассказали на прошлом карнавале. Маска только что поняла.':
    "The joke was told at last year's carnival. The mask has just got it.",
})
