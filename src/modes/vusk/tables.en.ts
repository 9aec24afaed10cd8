// The English of the stages, turbulences and shelves.
import { addEnDict } from '../../core/english/record.ts'

// The keys are whole Russian texts, so one that is reworded in its table has to be reworded here
// too, to the letter. Slots are numbered alike on both sides: {0} in a key and {0} in its English
// take the same value. The templates around them have no percent sign, so a value has to bring its
// own. Stage counts and levels are plain words, not slots: "levels 18–49" repeats TUN.lvlTo, where
// lvlOf(32) gives 18 and lvlOf(65) gives 18 + 33 × 31 / 33 = 49, and changing those numbers leaves
// this sentence behind.
addEnDict({
  'Наследие Плетрук': 'Legacy of Pletruk',
  'Квеклим-VI, каким его запомнили Мабреска, Бригевро и Холм Блорехо: пятнадцать этапов, враги уровней 18–49.':
    'Queklim-VI as Mabreska, Brigevro and Bloreho Hill remember it: fifteen stages, enemies of levels 18–49.',
  'Эхо Мабробри': 'Echo of Mabrobri',
  'Гретакс Рупагар, каким его запомнили Переправа, Комиссии и Корни Трокзела: десять этапов, враги уровней 46–60.':
    'Grethax Rupagar as the Crossing, the Commissions and the Roots of Trokzel remember it: ten stages, enemies of levels 46–60.',
  'после победы над Теквенес на Гретаксе': 'after the victory over Thequenes on Grethax Rupagar',

  'Каждый цикл приносит отряду {0} очка навыка.': 'Every cycle brings the party {0} skill points.',
  'Каждый цикл приносит каждому герою {0} энергии.': 'Every cycle brings each hero {0} energy.',
  'В начале цикла герой с самой высокой атакой получает {0} урона на {1} ход.':
    'As a cycle begins, the hero with the highest ATK gains DMG {0} for {1} turn.',
  'В начале цикла эффективность пробития отряда {0} на {1} ход.':
    "As a cycle begins, the party's Break Efficiency is {0} for {1} turn.",
  'С каждым циклом шанс крита отряда растёт на {0}, до {1}.': "The party's CRIT Rate grows by {0} every cycle, up to {1}.",
  'В начале цикла урон отряда {0} на {1} ход, а самый израненный герой восстанавливает {2} HP.':
    "As a cycle begins, the party's DMG is {0} for {1} turn, and the most wounded hero regains {2} of max HP.",
  'В начале цикла урон отряда {0} на {1} ход.': "As a cycle begins, the party's DMG is {0} for {1} turn.",
  'В начале цикла каждый герой получает щит на {0} HP на {1} ход.':
    'As a cycle begins, each hero gains a shield worth {0} of max HP for {1} turn.',
  'В начале цикла шанс крита отряда {0}, крит. урон {1} на {2} ход.':
    "As a cycle begins, the party's CRIT Rate is {0} and its CRIT DMG {1} for {2} turn.",
  'В начале цикла враги получают на {0} больше урона на {1} ход.': 'As a cycle begins, enemies take {0} more DMG for {1} turn.',
  'Каждый цикл приносит каждому герою {0} энергии, а самый израненный восстанавливает {1} HP.':
    'Every cycle brings each hero {0} energy, and the most wounded regains {1} of max HP.',
  'В начале цикла на {0} ход эффективность пробития отряда {1}, а враги получают на {2} больше урона.':
    "As a cycle begins, for {0} turn the party's Break Efficiency is {1} and enemies take {2} more DMG.",
  'Скорость отряда {0}. В начале цикла каждый герой получает щит на {1} HP на {2} ход.':
    "The party's SPD is {0}. As a cycle begins, each hero gains a shield worth {1} of max HP for {2} turn.",
  'Каждый цикл приносит отряду {0} очка навыка, а враги получают на {1} больше урона на {2} ход.':
    'Every cycle brings the party {0} skill points, and enemies take {1} more DMG for {2} turn.',
  'С каждым циклом шанс крита отряда растёт на {0}, до {1}. В начале цикла урон отряда {2} на {3} ход.':
    "The party's CRIT Rate grows by {0} every cycle, up to {1}. As a cycle begins, its DMG is {2} for {3} turn.",
  'Мнимый урон всех союзников {0}.': 'Imaginary DMG of all allies {0}.',
  'Квантовый урон всех союзников {0}.': 'Quantum DMG of all allies {0}.',

  'Пассаж Световых конусов': 'Arcade of Light Cones',
  'Шутки сбываются': 'Jokes Come True',
  'Кредиты ×{0}': 'Credits ×{0}',
})
