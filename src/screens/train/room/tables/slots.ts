// The decor slots of the room and the variants that the player chooses from.
import { addEnTables } from '../../../../core/english/tables.ts'
import type { Tile } from '../../../../world/map-def.ts'

/**
 * One variant that can stand in a slot. Its `id` is unique only within that slot: `hidreskan` is
 * found in both `tub` and `mat`, `notes` in `desk` and `fridge`, and `skofyblak` in `pcdesk` and
 * `neon`, each time as a different thing with its own text and colour. Whatever refers to a
 * variant therefore needs the slot's id beside the item's.
 */
export interface RoomItemDef {
  /** Without an underscore: a condition is split there. */
  readonly id: string
  /**
   * Names the thing itself and leaves the place to the slot's own name: the globe is just
   * "Глобус", under the slot "На столе". It is Russian text for display, so code should compare
   * the `id` instead.
   */
  readonly name: string
  /**
   * A line or two of flavour for the player. Nothing in the row's other fields depends on it, so
   * it can be reworded freely as long as its translation is kept in step.
   */
  readonly desc: string
  /** The glow of its thumbnail. */
  readonly col?: string
}

/**
 * One place in the room whose look can be changed, together with its choices, three to five in the
 * present rows. Slot and build point at each other: `build` names the row of `ROOM_BUILDS` that
 * opens the slot, and that row names the slot in `slot` or `extraSlot`. For example, `sill` has
 * `build: 'bed_5'`, and `bed_5` has `extraSlot: 'sill'`. A new slot needs both ends, and its first
 * item has to be repeated there as the default.
 */
export interface RoomSlotDef {
  /**
   * Unique across all zones, since a build refers to a slot by this id alone, without its zone.
   * That is why the sofa of the bedroom is `bsofa` and the plant of the hallway `hplant`, and not
   * a bare word that another zone might want too.
   */
  readonly id: string
  /**
   * Repeats the zone of the build that opens the slot, so that the slots of a zone can be picked
   * out without a look into `ROOM_BUILDS`. The two have to agree: `vitrines` says `gallery`
   * because `gal_4` does. A build moved to another zone takes its slots with it.
   */
  readonly zone: string
  /** The build that opens it. */
  readonly build: string
  /**
   * Says where the variants go, mostly as a place: "На столе", "В ванне", "В витрине". It differs
   * from the build's name, since the build is the furniture and the slot is what is put on it:
   * `bed_2` is the desk, and `desk` is what lies on top. Two slots of one build thus stay apart,
   * as "На тумбочке" and "На банкетке" do for `bed_3`.
   */
  readonly name: string
  /** Where the preview looks, if not at the zone. */
  readonly cam?: Tile
  /** The first one stands there until another is chosen. */
  readonly items: readonly RoomItemDef[]
}

// biome-ignore format: one variant a line
export const ROOM_SLOTS: readonly RoomSlotDef[] = [
  { id: 'pillow', zone: 'bedroom', build: 'bed_1', name: 'Подушки', cam: { x: 4, y: 4 }, items: [
    { id: 'stripes', name: 'Полосатые', col: '#e89a48', desc: 'Казённые, с двумя полосами. Спать разрешено на обеих.' },
    { id: 'blue', name: 'Голубые', col: '#8ab8e8', desc: 'Цвета утра, которого за окном не бывает.' },
    { id: 'bear', name: 'Медвежонок', col: '#a8703c', desc: 'Из стола находок. Ждал хозяина двадцать лет и согласился на этого.' },
    { id: 'pulvet', name: 'Плюшевый пёс', col: '#58c8b8', desc: 'Сторожит сон. Ни один ещё не сбежал.' },
    { id: 'mossbeel', name: 'Плюшевый призрак', col: '#a8c8f8', desc: 'Должен был пугать, но оказался мягким.' },
  ] },
  { id: 'desk', zone: 'bedroom', build: 'bed_2', name: 'На столе', cam: { x: 8, y: 4 }, items: [
    { id: 'notes', name: 'Путевые заметки', col: '#6888d8', desc: 'Две строки и блокнот про запас. Начало положено.' },
    { id: 'globe', name: 'Глобус', col: '#58a8e0', desc: 'Квайник уверяет, что такого мира нет. Но дорогу знает.' },
    { id: 'camera', name: 'Камера Дашас', col: '#f088b0', desc: 'Запасная. На обоих снимках вы моргнули.' },
  ] },
  { id: 'nstand', zone: 'bedroom', build: 'bed_3', name: 'На тумбочке', cam: { x: 7, y: 4 }, items: [
    { id: 'lamp', name: 'Ночник', col: '#ffd890', desc: 'Светит ровно на одну главу.' },
    { id: 'alarm', name: 'Будильник', col: '#e04848', desc: 'Подарок Хидрескан. Заведён на шесть, стрелка припаяна.' },
    { id: 'book', name: 'Книга на ночь', col: '#5880d8', desc: '«Правила перевозки багажа». Действует со второй страницы.' },
  ] },
  { id: 'bench', zone: 'bedroom', build: 'bed_3', name: 'На банкетке', cam: { x: 5, y: 6 }, items: [
    { id: 'boots', name: 'Сапоги и шарф', col: '#d04848', desc: 'На случай, если следующая остановка опять снежная.' },
    { id: 'chest', name: 'Сундучок', col: '#d8a848', desc: 'Первый в жизни сундук, который никто чужой не откроет.' },
    { id: 'tray', name: 'Поднос с завтраком', col: '#f0d078', desc: 'Чашка и булочка. Появляются сами, пахнут шерстью.' },
  ] },
  { id: 'bsofa', zone: 'bedroom', build: 'bed_4', name: 'На диване', cam: { x: 5, y: 8 }, items: [
    { id: 'plaid', name: 'Клетчатый плед', col: '#d04848', desc: 'Под ним помещаются двое или один Лаблун со спиной.' },
    { id: 'cat', name: 'Подушка с ушами', col: '#f0a0c0', desc: 'Не мурлычет. Дашас проверяла в одиннадцати дублях.' },
    { id: 'hidreskans', name: 'Два проводника', col: '#e8d8b8', desc: 'Смотрят, не положил ли кто ноги на диван.' },
  ] },
  { id: 'wallart', zone: 'bedroom', build: 'bed_5', name: 'Картина', cam: { x: 9, y: 3 }, items: [
    { id: 'stars', name: 'Звёздный путь', col: '#5878d8', desc: 'То же, что за окном, но стоит на месте.' },
    { id: 'brokefas', name: 'Афиша Брокефас', col: '#c060e0', desc: 'Даже на бумаге слишком громко.' },
    { id: 'museum', name: 'Музейный плакат', col: '#d8a858', desc: 'Экспонат, который нашли. В музее этим очень гордятся.' },
    { id: 'grethax', name: 'Тушь и солнце', col: '#e06050', desc: 'Один взмах кисти. Художник готовился к нему сто лет.' },
  ] },
  { id: 'sill', zone: 'bedroom', build: 'bed_5', name: 'Подоконник', cam: { x: 3, y: 3 }, items: [
    { id: 'bush', name: 'Круглый куст', col: '#68b868', desc: 'Тянется к ближайшей звезде и потому вырос круглым.' },
    { id: 'snow', name: 'Снежный шар', col: '#b8e0f8', desc: 'На стыках рельсов в нём начинается метель.' },
    { id: 'bonsai', name: 'Осеннее деревце', col: '#f0a838', desc: 'Собирается облететь с прошлого века.' },
  ] },
  { id: 'tub', zone: 'bathroom', build: 'bath_1', name: 'В ванне', cam: { x: 13, y: 4 }, items: [
    { id: 'foam', name: 'Просто пена', col: '#a8dcf0', desc: 'На поворотах бывает прибой.' },
    { id: 'duck', name: 'Утёнок', col: '#f8d840', desc: 'Единственный на борту, кто едет без билета.' },
    { id: 'hidreskan', name: 'Плавучий проводник', col: '#e05050', desc: 'Не тонет и следит за уровнем воды.' },
    { id: 'salts', name: 'Сиреневая соль', col: '#c0a0e8', desc: 'Снимает усталость. Сиреневый цвет сходит за неделю.' },
  ] },
  { id: 'vanity', zone: 'bathroom', build: 'bath_2', name: 'У зеркала', cam: { x: 16, y: 4 }, items: [
    { id: 'mugs', name: 'Две кружки', col: '#f098b8', desc: 'Одна для щётки, другая для уверенности, что будут гости.' },
    { id: 'lotions', name: 'Три флакона', col: '#58c8b8', desc: 'До боя, после боя и вместо боя.' },
    { id: 'candle', name: 'Свеча и мята', col: '#ffc868', desc: 'Открытый огонь согласован. На это ушло три собрания.' },
  ] },
  { id: 'towel', zone: 'bathroom', build: 'bath_4', name: 'Полотенца', cam: { x: 17, y: 4 }, items: [
    { id: 'white', name: 'Вагонные', col: '#f0ece0', desc: 'Белые, с золотой каймой. Пересчитываются по пятницам.' },
    { id: 'sea', name: 'Морские', col: '#58a8d8', desc: 'Для моря, до которого поезд ещё не доехал.' },
    { id: 'peach', name: 'Персиковые', col: '#f8a888', desc: 'Были белыми до стирки с мундиром Хидрескан.' },
  ] },
  { id: 'bathmat', zone: 'bathroom', build: 'bath_5', name: 'Коврик в ванной', cam: { x: 16, y: 5 }, items: [
    { id: 'cloud', name: 'Облако', col: '#d8e8f8', desc: 'По утрам можно постоять на небе.' },
    { id: 'fish', name: 'Рыба', col: '#58b8c8', desc: 'Веклайт её обходит. Говорит, из вежливости.' },
    { id: 'paw', name: 'Лапа', col: '#e8b088', desc: 'След в натуральную величину. Чей, лучше не знать.' },
  ] },
  { id: 'mat', zone: 'hallway', build: 'hall_2', name: 'Коврик у входа', cam: { x: 19, y: 12 }, items: [
    { id: 'crest', name: 'Герб поезда', col: '#b83848', desc: 'Вытирать ноги следует с уважением.' },
    { id: 'hidreskan', name: 'Портрет проводника', col: '#5868b8', desc: 'Все перешагивают. Чище коврика нет во всём поезде.' },
    { id: 'trash', name: 'Мусорный бак', col: '#98a0b0', desc: 'Гости не понимают. Им и не нужно.' },
  ] },
  { id: 'coat', zone: 'hallway', build: 'hall_3', name: 'Вешалка', cam: { x: 15, y: 11 }, items: [
    { id: 'coats', name: 'Два пальто', col: '#5868a8', desc: 'Синее на выход, красное на быстрый выход.' },
    { id: 'hats', name: 'Шляпы', col: '#d8a868', desc: 'Забыты гостями, чтобы был повод вернуться.' },
    { id: 'umb', name: 'Розовый зонт', col: '#f088b0', desc: 'От метеорных дождей. Пока помогал.' },
    { id: 'bags', name: 'Дорожная сумка', col: '#e8a038', desc: 'Теперь у вас есть свой багаж. Это многое меняет.' },
  ] },
  { id: 'screen', zone: 'hallway', build: 'hall_4', name: 'Ширма', cam: { x: 21, y: 10 }, items: [
    { id: 'wood', name: 'Ореховая', col: '#a8703c', desc: 'За неё убирают всё, когда идёт проверка.' },
    { id: 'silk', name: 'Шёлковая', col: '#e8dec4', desc: 'Ветка в цвету. Ничего не скрывает, зато красиво.' },
    { id: 'glass', name: 'Витражная', col: '#5a98b8', desc: 'Из запасных окон. Иногда в ней что-то проезжает.' },
  ] },
  { id: 'hplant', zone: 'hallway', build: 'hall_5', name: 'Растение', cam: { x: 23, y: 11 }, items: [
    { id: 'palm', name: 'Пальма', col: '#58b868', desc: 'Пять листьев, и все машут уходящим.' },
    { id: 'bamboo', name: 'Бамбук', col: '#98c858', desc: 'Растёт на ладонь за перегон. Потолок предупреждён.' },
    { id: 'ficus', name: 'Фикус', col: '#388858', desc: 'Пережил кофе Квайник и больше ничего не боится.' },
  ] },
  { id: 'fridge', zone: 'living', build: 'liv_1', name: 'Дверца холодильника', cam: { x: 22, y: 4 }, items: [
    { id: 'stickers', name: 'Магниты', col: '#e85858', desc: 'По одному с каждой остановки. Места ещё много.' },
    { id: 'notes', name: 'Записки', col: '#f8d868', desc: '«Не ешь». «Уже». «Записано».' },
    { id: 'ice', name: 'Машина для льда', col: '#88d0f0', desc: 'Дашас заглядывает в каждый кубик: вдруг родня.' },
  ] },
  { id: 'minibar', zone: 'living', build: 'liv_2', name: 'Напитки в баре', cam: { x: 25, y: 4 }, items: [
    { id: 'water', name: 'Талая вода', col: '#60c8ff', desc: 'Семьсот лет выдержки в сугробе.' },
    { id: 'tea', name: 'Холодный чай', col: '#68c888', desc: 'Был горячим, но разговор затянулся.' },
    { id: 'soda', name: 'Ягодная шипучка', col: '#ff6080', desc: 'Не открывать при торможении.' },
    { id: 'juice', name: 'Солнечный сок', col: '#ffa830', desc: 'Чем запивают кофе Квайник.' },
  ] },
  { id: 'buffet', zone: 'living', build: 'liv_4', name: 'В буфете', cam: { x: 28, y: 4 }, items: [
    { id: 'gilt', name: 'Парадный сервиз', col: '#f4d890', desc: 'Для особого случая. Хидрескан сообщит, какого.' },
    { id: 'porcelain', name: 'Синий фарфор', col: '#70c8e8', desc: 'Звенит за минуту до остановки.' },
    { id: 'snacks', name: 'Запас печенья', col: '#ff9848', desc: 'Неприкосновенный. Пополняется ежедневно.' },
  ] },
  { id: 'island', zone: 'living', build: 'liv_5', name: 'На общем столе', cam: { x: 25, y: 6 }, items: [
    { id: 'lunch', name: 'Обед в коробке', col: '#f0e0b8', desc: 'Тому, кто вернётся поздно.' },
    { id: 'cake', name: 'Торт с вишней', col: '#f8a0c0', desc: 'Вишня одна, поэтому торт до сих пор цел.' },
    { id: 'hotpot', name: 'Огненный суп', col: '#e85838', desc: 'Каждый кладёт своё и вылавливает чужое.' },
    { id: 'pizza', name: 'Пицца', col: '#f0b848', desc: 'Доставлена на ходу. Курьер просил не повторять.' },
  ] },
  { id: 'pcdesk', zone: 'gameroom', build: 'game_1', name: 'Обои на экране', cam: { x: 32, y: 4 }, items: [
    { id: 'teal', name: 'Заводские', col: '#20a8a8', desc: 'Спокойный цвет. Под него хорошо ждать загрузки.' },
    { id: 'aether', name: 'Эфир', col: '#8860d8', desc: 'Если долго смотреть, курсор уплывает сам.' },
    { id: 'skofyblak', name: 'Взломано', col: '#ff40a0', desc: 'Вы их не ставили. Пароль был слабый.' },
  ] },
  { id: 'arcade', zone: 'gameroom', build: 'game_2', name: 'Игра в автоматах', cam: { x: 34, y: 4 }, items: [
    { id: 'space', name: 'Звёздный вагон', col: '#7858d8', desc: 'Свой автомат, своя таблица. Первое место пока ваше.' },
    { id: 'fight', name: 'Драка в тамбуре', col: '#c83040', desc: 'Двое входят, оба выходят на своей остановке.' },
    { id: 'race', name: 'Гонки дрезин', col: '#e89020', desc: 'Обгон невозможен, но как захватывает.' },
  ] },
  { id: 'bgshelf', zone: 'gameroom', build: 'game_3', name: 'Настольные игры', cam: { x: 35, y: 4 }, items: [
    { id: 'routes', name: 'Игры про дороги', col: '#48d8a8', desc: 'Квайник не зовут: она исправляет поле.' },
    { id: 'chess', name: 'Шахматы и камни', col: '#d8b46a', desc: 'Для долгих перегонов и терпеливых друзей.' },
    { id: 'cards', name: 'Колоды карт', col: '#e04868', desc: 'После визита Квеблик в каждой по пять тузов.' },
  ] },
  { id: 'beans', zone: 'gameroom', build: 'game_4', name: 'Чехлы кресел', cam: { x: 34, y: 6 }, items: [
    { id: 'berry', name: 'Ягода и мята', col: '#e0609a', desc: 'Сесть легко. Встать удаётся к утру.' },
    { id: 'night', name: 'Ночное небо', col: '#5868d8', desc: 'В звёздах не видно крошек.' },
    { id: 'piggy', name: 'Копилки', col: '#f0b848', desc: 'Эти не убегают. Но мелочь из карманов пропадает.' },
  ] },
  { id: 'neon', zone: 'gameroom', build: 'game_5', name: 'Вывеска', cam: { x: 33, y: 3 }, items: [
    { id: 'orbit', name: 'Орбита', col: '#48d8f0', desc: 'Две планеты на одной дороге, и ни одной аварии.' },
    { id: 'star', name: 'Звезда на рельсе', col: '#f8d848', desc: 'Гудит на ноту ниже поезда.' },
    { id: 'skofyblak', name: 'Знак Скофиблак', col: '#ff58a8', desc: 'Подмигивает, когда вы проигрываете.' },
  ] },
  { id: 'vitrines', zone: 'gallery', build: 'gal_4', name: 'В витрине', cam: { x: 30, y: 11 }, items: [
    { id: 'crystals', name: 'Кристаллы', col: '#70b8ff', desc: 'Три осколка трёх дорог. В темноте они светлее.' },
    { id: 'medals', name: 'Медали', col: '#f8e098', desc: 'За отвагу, за спасение и за сданное вовремя бельё.' },
    { id: 'scrolls', name: 'Свитки', col: '#58d8a8', desc: 'Благодарности. В одной вас всё ещё называют грузом.' },
  ] },
]

// Registers the table under the constant's own name, so a rename of the constant changes that key
// too. It runs once, when the module is loaded, and has to come after the table, which can't be
// read before its declaration has run.
addEnTables({ ROOM_SLOTS })
