// Articles on how heroes are gathered and grow.
import { addEnDict } from '../../../../core/english/record.ts'

// Hands addEnDict the English text on party building, growth, gear, Warps and the databank, under
// complete Russian strings, when the module is loaded. Several figures depend on each other.
// Ceilings start at level 20 and rise by 10 to 80, which makes six ascensions, so altering any one
// number breaks the sum. At 160 jade a Warp, the 5★ promised by try 60 costs at most 9600 jade,
// and the cone limit of 50 costs 8000. Russian writes 1,2% and English 1.2%: the decimal mark
// differs on purpose of language, and keys must keep the comma.
addEnDict({
  Четверо: 'Four',
  'В бой идут 4 героя. Надёжный отряд — это тот, кто <orange>бьёт,</orange> тот, кто <orange>помогает,</orange> и тот, кто <orange>не даёт упасть;</orange> четвёртого берите по уязвимостям врага. Оставшиеся в запасе получают 30% боевого опыта. За переживания.':
    "4 heroes go into battle. A sound party has one who <orange>hits,</orange> one who <orange>helps</orange> and one who <orange>keeps everybody standing;</orange> choose the fourth by the foe's weaknesses. Those in reserve get 30% of the battle experience. For worrying.",
  'Кто чем занят': 'Who Does What',
  '<orange>Шихакс</orange> бьёт и терпит, <orange>Сасил</orange> охотится на одного, <orange>Ниден</orange> на всех сразу. <orange>Биве</orange> усиливает своих, <orange>Зебрат</orange> ослабляет чужих, <orange>Глайква</orange> закрывает щитом, <orange>Гадратес</orange> лечит. У Вагрен и Глайклор свои правила. Чаще всех враги целят в героев Глайква.':
    '<orange>Shyhax</orange> hits and endures, <orange>Sasil</orange> hunts one foe, <orange>Nyden</orange> all at once. <orange>Bive</orange> strengthens friends, <orange>Zebrath</orange> weakens foes, <orange>Glaiqua</orange> shields, <orange>Gadrates</orange> heals. Vagren and Glaiklor have rules of their own. Foes aim at Glaiqua heroes most often.',
  'Отряд и Пути': 'The Party and the Paths',
  'Опыт дают бои и путевые записи. На 20 уровне герой упирается в потолок: нужно <orange>возвышение,</orange> а для него материалы и кредиты. Каждое поднимает потолок на 10, до самого 80 уровня. Чего не хватает и где это взять, подскажет <orange>Путеводитель.</orange>':
    'Experience comes from battles and travel notes. At level 20 a hero hits a ceiling and needs an <orange>ascension,</orange> which takes materials and credits. Each one lifts the ceiling by 10, up to level 80. The <orange>Guide</orange> tells what is missing and where to get it.',
  'Уровни и возвышение': 'Levels and Ascension',
  '<orange>Следы</orange> — дерево умений героя. Одни узлы повышают уровень атаки, навыка, таланта и абсолютной техники, другие дают характеристики и <orange>новые способности.</orange> Платят за них материалами его Пути.':
    "<orange>Traces</orange> are a hero's tree of skills. Some nodes raise the level of the attack, skill, talent and Ultimate; others give stats and <orange>new abilities.</orange> They are paid for in the materials of the hero's Path.",
  'Если Прыжок привёл героя, который уже с вами, тот получает <orange>эйдолон.</orange> Всего их 6. Каждый делает героя сильнее и открывает кусочек его картины.':
    'When a Warp brings a hero who is with you already, that hero gains an <orange>eidolon.</orange> There are 6 in all. Each makes the hero stronger and uncovers a piece of their picture.',
  'Следы и эйдолоны': 'Traces and Eidolons',
  '<orange>Световой конус</orange> прибавляет здоровье, атаку и защиту любому герою, но его <orange>способность</orange> работает только на своём Пути. Конусы растут в уровне и возвышаются, как герои. Копии идут на <orange>наложение:</orange> оно усиливает способность, до 5 ступени.':
    'A <orange>Light Cone</orange> adds health, attack and defence to any hero, but its <orange>ability</orange> works only on its own Path. Cones gain levels and ascend as heroes do. Copies go into <orange>superimposition,</orange> which strengthens the ability up to rank 5.',
  'Как носят Световые конусы': 'Wearing Light Cones',
  'У героя 6 мест для <orange>реликвий:</orange> голова, руки, тело, ноги, сфера и вязь. У каждой вещи одна главная характеристика и несколько случайных. Первые четыре дают <orange>бонус комплекта</orange> за 2 и за 4 вещи, сфера с вязью — за пару.':
    'A hero has 6 places for <orange>relics:</orange> head, hands, body, feet, sphere and rope. Each piece has one main stat and a few random ones. The first four give a <orange>set bonus</orange> for 2 and for 4 pieces; the sphere and the rope give one as a pair.',
  'Реликвии и комплекты': 'Relics and Sets',
  '<orange>Прыжок</orange> стоит один пропуск или 160 нефрита. Шанс на 5★ обычно 1,2%, но не позже 60 попытки удача обязана явиться; у конусов это 1,6% и 50. Не реже раза в 10 попыток выпадает 4★ или лучше. Точные правила написаны у каждого баннера.':
    'A <orange>Warp</orange> costs one pass or 160 jade. The chance of a 5★ is usually 1.2%, but by try 60 luck is obliged to turn up; for cones it is 1.6% and 50. A 4★ or better comes at least once in 10 tries. Every banner has its exact rules written on it.',
  'Прыжки и гарантия': 'Warps and the Guarantee',
  '<orange>Синтез</orange> в телефоне превращает находки в еду и лекарства, а простые материалы в редкие. Ненужное снаряжение там же идёт в <orange>разборку.</orange> Выбрасывать ничего не надо: в дороге всё на что-нибудь похоже.':
    '<orange>Synthesis,</orange> in the phone, turns finds into food and medicine, and plain materials into rare ones. Unwanted gear goes to <orange>salvage</orange> in the same place. Throw nothing away: on the road everything is nearly something else.',
  'Синтез и разборка': 'Synthesis and Salvage',
  '<orange>База данных</orange> помнит героев, врагов, конусы, реликвии и слова, которые вам никто не объяснил. Перед трудным боем там можно посмотреть <orange>уязвимости</orange> и приёмы врага. Всё прочитанное в пути встаёт на <orange>книжную полку.</orange>':
    "The <orange>databank</orange> remembers heroes, foes, cones, relics and the words that nobody explained to you. Before a hard battle you can look up a foe's <orange>weaknesses</orange> and moves there. Whatever you read on the way goes on the <orange>bookshelf.</orange>",
  'База данных и книги': 'The Databank and Books',
})
