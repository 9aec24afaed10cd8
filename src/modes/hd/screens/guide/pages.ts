// The rules of the arena, written by Skofyblak, who has played it for longer than it has existed. Jokes are hers, numbers come
// from the tables.
import { fmt } from '../../../../core/format.ts'
import { inLang, t } from '../../../../core/language.ts'
import { TUN } from '../../tables/constants.ts'
import { META } from '../../tables/progress.ts'
import { WAVES } from '../../tables/waves.ts'
import { DIFF_IDS } from '../kit/names.ts'
import { CONTROLS } from './controls.ts'

export interface RulesPage {
  title: string
  paragraphs: string[]
  /** Damage by kinds of attack and armour follows. */
  table?: boolean
}

const percent = (share: number): string => `${Math.round(share * 100)}%`

const goal = (): string[] => [
  t(
    `Экспресс стоит у перрона и никуда не едет. По трём линиям к нему идут враги двух угроз. Продержись ${WAVES.length} волн: на 10-й выйдет малый босс первой угрозы, на 20-й большой босс второй. Расписание они соблюдают лучше поезда.`,
    `The Express stands at the platform and isn't going anywhere. Foes of two threats come for it along three lanes. Hold out for ${WAVES.length} waves: on the 10th comes a small boss of the first threat, on the 20th a big boss of the second. They keep to the timetable better than the train does.`,
  ),
  t(
    'Партия проиграна, когда НР Экспресса упали до нуля. Гибель героя не поражение: он встанет на площади, целый и слегка обиженный.',
    "The game is lost when the Express's HP fall to zero. A dead hero is not a defeat: the hero gets up on the plaza, whole and slightly offended.",
  ),
  t(
    'Звёзды победы. Одна: Экспресс уцелел, хоть колесом. Две: у него осталось 50% НР или больше. Три: 90% или больше, и ни одна турель не пала.',
    'Victory stars. One: the Express survived, if only a wheel of it. Two: it has 50% HP or more left. Three: 90% or more, and no turret has fallen.',
  ),
]

const controls = (): string[] => [
  ...CONTROLS.map(([key, action]) => `${inLang(key)}: ${inLang(action)}`),
  t(
    `Наведение. «Авто»: области и рывки ложатся под курсор, если он двигался в последние ${TUN.aimFresh} с, иначе в выбранную цель. «Курсор»: всегда под курсор. «Цель»: всегда в цель.`,
    `Aiming. "Auto": areas and jumps go under the cursor if it has moved within the last ${TUN.aimFresh} s, otherwise to the chosen target. "Cursor": always under the cursor. "Target": always to the target.`,
  ),
]

const attributes = (): string[] => [
  t(
    `Сила: каждая единица даёт ${TUN.hpPerStr} НР и ускоряет их восстановление. Для тех, кто решает вопросы лицом.`,
    `Strength: each point gives ${TUN.hpPerStr} HP and makes them return faster. For those who settle matters with their face.`,
  ),
  t(
    'Ловкость: броня и скорость атаки. Для тех, кто не хочет решать вопросы лицом.',
    'Agility: armour and attack speed. For those who would rather keep the face out of it.',
  ),
  t(
    `Интеллект: каждая единица даёт ${TUN.enPerInt} энергии и ускоряет её восстановление. На выбор линии не влияет, проверено на игроках.`,
    `Intelligence: each point gives ${TUN.enPerInt} energy and makes it return faster. It doesn't help with choosing a lane; tested on players.`,
  ),
  t(
    'Основной атрибут героя ещё и прибавляется к урону атаки, один к одному.',
    "A hero's main attribute is also added to the attack damage, one to one.",
  ),
]

const armour = (): string[] => [
  t(
    `Урон зависит от типа атаки и типа брони цели: смотри таблицу, она не кусается. Сама броня снижает урон: при броне ${TUN.armorK} он вдвое меньше.`,
    `Damage depends on the type of the attack and the type of the target's armour: see the table, it doesn't bite. Armour itself lowers damage: at ${TUN.armorK} armour it is halved.`,
  ),
]

const toughness = (): string[] => [
  t(
    `Белая полоска под НР врага это стойкость. Удар по уязвимости снимает её целиком своей силой, удар мимо уязвимости только на ${percent(TUN.toughNoWeak)}.`,
    `The white bar under a foe's HP is its toughness. A hit on a weakness wears it down with full force, any other hit with only ${percent(TUN.toughNoWeak)}.`,
  ),
  t(
    `Пробитый враг оглушён, получает на ${percent(TUN.brokenVuln)} больше урона и эффект пробития твоей стихии. Через ${TUN.toughBack} с стойкость вернётся. Успей объяснить ему, в чём он неправ.`,
    `A broken foe is stunned, takes ${percent(TUN.brokenVuln)} more damage and suffers the break effect of your element. After ${TUN.toughBack} s the toughness returns. Explain his mistakes to him by then.`,
  ),
  t(
    'Пробей врага или босса, пока он готовит способность, и способности не будет. Лучший баг этой игры, и его не исправят.',
    "Break a foe or a boss while he prepares an ability, and there will be no ability. The best bug in this game, and it won't be fixed.",
  ),
]

const growth = (): string[] => {
  const [first, second, third] = TUN.ultAt
  return [
    t(
      'Опыт идёт за врагов, которые пали рядом с героем, и за каждую отбитую волну. Каждый уровень, кроме 10-го и 20-го, даёт очко развития. Копить их можно, хвастаться нечем.',
      'Experience comes from foes that fall near the hero, and from every wave beaten. Each level but the 10th and the 20th gives a development point. You may save them up; nobody will be impressed.',
    ),
    t(
      `Навык, техника и талант растут до ${TUN.abilLvl.length}-го уровня, абсолютная техника до ${TUN.ultLvl.length}-го: на ${first}-м, ${second}-м и ${third}-м уровнях героя.`,
      `Skill, technique and talent grow to level ${TUN.abilLvl.length}, the ultimate to level ${TUN.ultLvl.length}: at hero levels ${first}, ${second} and ${third}.`,
    ),
    t(
      'На 10-м уровне герой выбирает След, на 20-м Эйдолон. Один из двух. Второй будет сниться.',
      'At level 10 the hero chooses a trace, at level 20 an eidolon. One of two. You will dream of the other.',
    ),
  ]
}

const shop = (): string[] => [
  t(
    'Лавка стоит на площади, клавиша B. Шесть ячеек для реликвий, устройств и припасов, отдельная ячейка для конуса. За прилавком Хидрескан: скидок нет, зато есть чай.',
    'The shop stands on the plaza, key B. Six cells for relics, devices and supplies, and a cell of its own for the cone. Hidreskan keeps the counter: no discounts, but there is tea.',
  ),
  t(
    'Реликвии: по одной части каждого вида, улучшаются до +15. Конусы: только своего Пути, наложение до S5.',
    "Relics: one piece of each kind, upgraded up to +15. Cones: only those of the hero's own Path, superimposed up to S5.",
  ),
  t(
    `Продажа возвращает ${percent(TUN.sell)} потраченного. Купленное в этом же перерыве продаётся за полную цену: Хидрескан считает это примеркой.`,
    `Selling returns ${percent(TUN.sell)} of what was spent. What was bought in the same break sells at its full price: Hidreskan calls that trying it on.`,
  ),
]

const frontier = (): string[] => {
  const wins = DIFF_IDS.map((diff) => fmt(META.ascWin[diff]))
  return [
    t(
      'Три турели держат входы линий. Павшую можно восстановить в перерыве, за золото и без упрёков.',
      'Three turrets hold the ends of the lanes. A fallen one can be rebuilt in a break, for gold and without reproach.',
    ),
    t(
      `В перерыве Экспресс возвращает ${percent(TUN.baseRegen)} НР в секунду, а герой на площади полностью восстанавливает НР и энергию за ${TUN.plazaFull} с.`,
      `In a break the Express regains ${percent(TUN.baseRegen)} of its HP a second, and a hero on the plaza regains all HP and energy in ${TUN.plazaFull} s.`,
    ),
    t(
      `Добивание недалеко от разлома называется вылазкой и даёт на ${percent(TUN.raidGold)} больше золота. «Чистая линия»: если ни один враг не дошёл до турели, золота за волну на ${percent(TUN.cleanBonus)} больше.`,
      `A kill not far from a rift is called a raid and gives ${percent(TUN.raidGold)} more gold. "Clean line": when no foe has reached a turret, the wave's gold rises by ${percent(TUN.cleanBonus)}.`,
    ),
    t(
      `Продвижение: победа даёт ${wins[0]}, ${wins[1]} или ${wins[2]} очков на Тренировке, Обычной и Тяжёлой. Недельные очки: ${fmt(META.weekWave)} за волну, победа сразу ${fmt(META.weekWin)}. Неделя длится два часа. Я проверяла по часам, потом проверила часы.`,
      `Promotion: a win gives ${wins[0]}, ${wins[1]} or ${wins[2]} points on Training, Normal and Hard. Weekly points: ${fmt(META.weekWave)} a wave, a win ${fmt(META.weekWin)} at once. The week lasts two hours. I checked by the clock, then I checked the clock.`,
    ),
  ]
}

const build = (): string[] => {
  const { at } = TUN.custom
  return [
    t(
      'Оболочка это тело героя: атрибуты, броня, тип боя, стихия и Путь. Своих способностей у неё нет. Лицо прежнее, внутри пусто; бывает и вне игры.',
      "The shell is the hero's body: attributes, armour, way of fighting, element and Path. It has no abilities of its own. A familiar face with nothing inside; it happens outside games too.",
    ),
    t(
      `Способности выпадают бросками: два навыка в начале, талант после ${at.t}-й волны, абсолютная техника после ${at.r}-й, два Следа или Эйдолона после ${at.g}-й. Каждую карточку можно обновить дважды.`,
      `Abilities are dealt by rolls: two skills at the start, the talent after wave ${at.t}, the ultimate after wave ${at.r}, two traces or eidolons after wave ${at.g}. Every card can be refreshed twice.`,
    ),
    t(
      'Весь урон идёт стихией оболочки. Способность работает и без своего героя, а в связке с другой способностью того же героя снова работает так, как у него.',
      "All damage is dealt in the shell's element. An ability works without its own hero; linked with another ability of the same hero, it works again as it does in that hero's kit.",
    ),
    t(
      'Следы и Эйдолоны приходят от тех героев, чьи способности уже в сборке. Поэтому на 10-м и 20-м уровнях вместо выбора дают очко развития.',
      'Traces and eidolons come from the heroes whose abilities are in the build. That is why levels 10 and 20 give a development point in place of the choice.',
    ),
  ]
}

const crew = (): string[] => [
  t(
    'За столом от двух до четырёх игроков. Хозяин выбирает сложность, зовёт друзей и начинает, когда все нажали «Готов». Открытый стол видят все, закрытый находят только по коду.',
    'Two to four players sit at a table. The host chooses the difficulty, invites friends and starts when everybody has pressed "Ready". An open table is listed for all, a closed one is found only by its code.',
  ),
  t(
    'У каждого свой бросок Путей, и один герой двоим не достанется. Экспресс и турели общие. Золото за добивания делится поровну, золото вылазки берёт тот, кто добил. Волна начнётся раньше, если согласны все.',
    'Each player has their own roll of Paths, and no hero goes to two players. The Express and the turrets are shared. Gold for kills is split equally, gold of a raid goes to whoever made the kill. A wave starts early when all agree.',
  ),
  t(
    'G ставит метку под курсором, V открывает готовые фразы. Их видит весь стол, так что репетировать негде.',
    'G sets a mark under the cursor, V opens the ready phrases. The whole table sees them, so there is nowhere to rehearse.',
  ),
  t(
    'Esc игру не останавливает. P ставит паузу для всех: за открытым столом 3 раза по 2 минуты, за закрытым без счёта и до 10 минут. Кто поставил паузу, снимает её сразу, остальные через 15 секунд.',
    'Esc does not stop the game. P pauses it for everybody: 3 times for 2 minutes at an open table, uncounted and up to 10 minutes at a closed one. Whoever paused can lift the pause at once, the others after 15 seconds.',
  ),
  t(
    'Пропала связь: партия идёт дальше, а твой герой стоит и дерётся сам. Вернуться можно когда угодно кнопкой «Вернуться за стол». Не выходи из сети. Я замечаю.',
    'Connection lost: the game goes on, and your hero stands and fights alone. You can come back at any time with the button "Back to the table". Don\'t log out. I notice.',
  ),
]

export const rulesPages = (): RulesPage[] => [
  { title: t('Цель', 'Goal'), paragraphs: goal() },
  { title: 'Управление', paragraphs: controls() },
  { title: 'Атрибуты', paragraphs: attributes() },
  { title: 'Атака и броня', paragraphs: armour(), table: true },
  { title: 'Стойкость', paragraphs: toughness() },
  { title: 'Развитие', paragraphs: growth() },
  { title: 'Лавка', paragraphs: shop() },
  { title: 'Рубеж', paragraphs: frontier() },
  { title: 'Сборка', paragraphs: build() },
  { title: 'Экипаж', paragraphs: crew() },
]
