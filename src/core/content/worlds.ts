// Worlds, the areas in them, and where the train can set one down.
import type { Condition } from './conditions.ts'

/**
 * One place in a list. The cars of the train use the same shape as the areas of the worlds, so
 * whatever can show an area can also show what expressArea returns. The cars live only in
 * EXPRESS_AREAS, outside WORLDS: a search through the groups of WORLDS finds 'vo_base' but not
 * 'express_lab'.
 */
export interface WorldArea {
  /**
   * Key of the area. expressArea compares it with === and returns the first match, so a second car
   * with the same map would never be found. No map occurs twice in WORLDS and EXPRESS_AREAS
   * together. DESTINATIONS repeats some of these values, and since the type is a plain string, the
   * compiler does not notice when a renamed map is left behind there.
   */
  map: string
  /**
   * Display text, not a key. The same name may stand for an area and for its group: 'Бригевро' is
   * both the group and the area u_gumbrel inside it, so look areas up by map.
   */
  name: string
  text: string
  hidden?: boolean
}

/**
 * A world with two separate conditions: one opens it, the other places the train. Neither implies
 * the other. 'grevrar' opens at ks_signal, but the train is there only from ks_land until ks_done.
 * 'grethax' goes the other way round: lf_sighted can already put the train there, while the world
 * itself opens at lf_arrived. When a story flag is renamed, both conditions and the need of each
 * destination have to follow.
 */
export interface WorldDef {
  /**
   * Names the world only. Map prefixes are not built from it: the areas of 'queklim' start with j_
   * or u_, so the world of a map has to be found by searching the groups, not by cutting up the
   * map name.
   */
  id: string
  /**
   * DESTINATIONS writes this name out again inside its own labels instead of reading it from here,
   * so a change of wording has to be made in both places.
   */
  name: string
  /** Opens the world; null never does. */
  open: Condition | null
  /** The train stands here while it holds. */
  express?: Condition
  /** Music of ordinary fights; `battle` when absent. */
  battle?: string
  /**
   * Headed sections of areas. Even a world with a single section, such as 'kaiskyn', wraps its
   * areas in a group, so code that walks a world needs two nested loops and no special case. The
   * group has no key of its own, just a name that may equal that of an area in it.
   */
  groups: { name: string; areas: WorldArea[] }[]
}

/**
 * The express conditions work as a set, with & binding tighter than |. Before queklim_arrive the
 * train is at 'kaiskyn'; after it, at 'queklim'. Setting ks_land without ks_done makes both
 * alternatives of 'queklim' false and 'grevrar' true; ks_done then reverses that. Once lf_arrived
 * is set, 'queklim' drops out and 'grethax' holds in its place. The conditions can overlap: with
 * queklim_arrive and lf_sighted set, but neither lf_arrived nor ks_land, 'queklim' and 'grethax'
 * both hold, so a reader of this list must not count on a single match.
 */
export const WORLDS: WorldDef[] = [
  {
    id: 'kaiskyn',
    name: 'Космическая станция «Кайскин»',
    open: '',
    express: '!queklim_arrive',
    groups: [
      {
        name: 'Станция «Кайскин»',
        areas: [
          {
            map: 'vo_base',
            name: 'Базовый сектор',
            text: 'Звёздный зал, каюты и хранилище. Эвакуацию здесь объявили, а отменить забыли.',
          },
          { map: 'vo_storage', name: 'Тумрабет', text: 'Склад станции. Всё подписано, кроме того, что едят Вома.' },
          {
            map: 'vo_storage2',
            name: 'Тумрабет, дальний склад',
            text: 'Сюда ставят то, что некуда поставить. За ящиками иногда открывается ещё одна стена.',
          },
          {
            map: 'vo_control',
            name: 'Главный пульт',
            text: 'Отсюда видно всю станцию. Фогор извиняется перед каждым прибором по очереди.',
          },
          { map: 'vo_supply', name: 'Зона снабжения', text: 'Платформа без номера и мост, который помнит шаги.' },
          {
            map: 'vo_office',
            name: 'Офис Кайскин',
            text: 'Куклы на полках, кукла за столом. Хозяйка где-то рядом, и ей скучно.',
          },
        ],
      },
    ],
  },
  {
    id: 'queklim',
    name: 'Квеклим-VI',
    open: 'queklim_arrive',
    express: 'queklim_arrive&!lf_arrived&!ks_land|queklim_arrive&!lf_arrived&ks_done',
    battle: 'order',
    groups: [
      {
        name: 'Мабреска и окраины',
        areas: [
          {
            map: 'j_plains',
            name: 'Пригородные снежные поля',
            text: 'Рельс кончается здесь, у таблички «ЗАВТРА». Дальше следы, сугробы и городская стена.',
          },
          {
            map: 'j_mabreska',
            name: 'Мабреска',
            text: 'Город за снежной стеной. Гирлянды развешаны к празднику, под ними гирлянды постарше.',
          },
          { map: 'j_fort', name: 'Форт Скевдара', text: 'Зал с одним пустым креслом и фотографией двух сестёр.' },
          { map: 'j_hotel', name: 'Гостиница «Завтрак»', text: 'Три комнаты и часы без стрелок. Завтрак обещан на завтра.' },
          { map: 'j_florist', name: 'Цветочная лавка', text: 'Ледяные цветы не вянут. Живые ждут Трикешал и боятся его заботы.' },
          { map: 'j_museum', name: 'Музей первого дня', text: 'Записи основателей в янтаре, гордый директор и один посетитель.' },
          { map: 'j_workshop', name: 'Мастерская «Рувралор»', text: 'Здесь чинят всё и в любой час. Громко.' },
          {
            map: 'j_cable',
            name: 'Ховерскай',
            text: 'Канатная дорога над городом. В тумане кажется, что она идёт прямо в небо.',
          },
          { map: 'j_backwater', name: 'Вордулин', text: 'Квартал, из которого все ушли, а вывески остались гореть.' },
          { map: 'j_pillars', name: 'Поле Истопника', text: 'В яме лежит белый великан, который когда-то построил город.' },
        ],
      },
      {
        name: 'Бригевро',
        areas: [
          { map: 'u_gumbrel', name: 'Бригевро', text: 'Город под городом. Тепло здесь выдают по жетонам, сплетни бесплатно.' },
          { map: 'u_clinic', name: 'Клиника Вайхо', text: 'Свободных коек много: пациенты быстро бегают.' },
          { map: 'u_club', name: 'Кулачный ринг', text: 'Восемь раундов, гонг из сковороды и доска для ставок.' },
          { map: 'u_grandhotel', name: 'Гранд-отель', text: 'С крыши видно сталактиты. В хорошую погоду видно их же.' },
          { map: 'u_mine', name: 'Кестрода', text: 'Большая шахта. Каждый вечер в восемь гаснет самая нижняя галерея.' },
          { map: 'u_camp', name: 'Гламбрук', text: 'Приют бродяг в восточной штольне. У каждого своя яма и своя история.' },
          { map: 'u_rivet', name: 'Кемрит', text: 'Брошенный фабричный город. Снег идёт сквозь потолок.' },
          { map: 'u_rivet2', name: 'Кемрит, приют', text: 'Игровая комната, телевизор и гирлянда, которую кто-то меняет.' },
          { map: 'u_rivet3', name: 'Кемрит, верхние крыши', text: 'Крыши под самым пробоем. Отсюда слышно ветер наверху.' },
          { map: 'u_settle', name: 'Дромкалит', text: 'Деревня роботов. Гостей угощают маслом и сахаром.' },
          {
            map: 'u_settle1',
            name: 'Дромкалит, литейный двор',
            text: 'Печь и дверь наверх. На двери записка: «До завтра».',
          },
          { map: 'u_pazuren', name: 'Пазурен', text: 'Электростанция, где мэр варит решения, а повар слишком хорош.' },
        ],
      },
      {
        name: 'Холм Блорехо',
        areas: [
          { map: 'j_restricted', name: 'Ливекта', text: 'Передовой пост за стеной. Гарнизон здесь делят поровну люди и мороз.' },
          { map: 'j_fissures', name: 'Тромбалис', text: 'Лёд хранит пять тысяч вечеров. Если наклониться, видно один из них.' },
          { map: 'j_pregulast', name: 'Прегуласт', text: 'Перевал, за которым нет следов. Кто-то оставил здесь тёплый чайник.' },
          { map: 'j_bloreho', name: 'Холм Блорехо', text: 'Пять наклонённых камней и старый сигнальный огонь.' },
        ],
      },
    ],
  },
  {
    id: 'grevrar',
    name: 'Греврар',
    open: 'ks_signal',
    express: 'ks_land&!ks_done',
    groups: [
      {
        name: 'Окрестности Байтре',
        areas: [
          { map: 'ax_meadow', name: 'Луга за стенами', text: 'Трава, пруд и кваканье с акцентом. Поезд стоит в клевере.' },
          { map: 'ax_town', name: 'Байтре', text: 'Красные крыши, фонтан и горожане, которых спасают слишком часто.' },
          {
            map: 'ax_guild',
            name: 'Гильдия искателей приключений',
            text: 'Доска заданий, суп и страховка, которая входит в похороны.',
          },
          { map: 'ax_wiz', name: 'Лавка Ормеда', text: 'Зелья от всего и зелья от зелий.' },
          { map: 'ax_stable', name: 'Конюшня', text: 'Лошадь съехала из-за соседей. Соседи остались.' },
          { map: 'ax_fort', name: 'Старый замок', text: 'Холм, который стал ниже на одно заклинание в день.' },
          { map: 'ax_lake', name: 'Озеро', text: 'Вода мутная и чем-то недовольна. Аллигаторы прилагаются.' },
          { map: 'ax_forest', name: 'Лес', text: 'Гоблины здесь гуляют толпой, чтобы не потеряться.' },
          { map: 'ax_lovraim', name: 'Подземелье Ловрайм', text: 'Брошенная мастерская игрушек. Игрушки не в курсе.' },
          { map: 'ax_estate', name: 'Дорога к особняку', text: 'Капуста по левую руку, капуста по правую, прямо долги.' },
          { map: 'ax_mansion', name: 'Особняк', text: 'Диван, камин, ванна и кот, который здесь главный.' },
          { map: 'ax_gate', name: 'Ворота Байтре', text: 'Южные ворота. Стражник снаружи, ключ внутри.' },
        ],
      },
    ],
  },
  {
    id: 'grethax',
    name: 'Гретакс Рупагар',
    open: 'lf_arrived',
    express: 'lf_sighted&!ks_land|lf_sighted&ks_done|lf_arrived&!ks_land|lf_arrived&ks_done',
    battle: 'gleaming',
    groups: [
      {
        name: 'Переправа и Комиссии',
        areas: [
          { map: 'lf_cloud', name: 'Кемокс', text: 'Гавань в облаках. Груз пускает побеги раньше, чем его разгружают.' },
          { map: 'lf_haven', name: 'Большая ярмарка', text: 'Здесь торгуются обо всём, а сходятся на середине.' },
          { map: 'lf_seat', name: 'Ставка', text: 'Зал генерала и доска, на которой партия длится дольше войны.' },
          { map: 'lf_divination', name: 'Зал предсказаний', text: 'Очередь за будущим. Ответы выдают вчерашним числом.' },
          { map: 'lf_matrix', name: 'Машина ответов', text: 'Кольца вращаются, пока вопрос ещё не задан.' },
          { map: 'lf_sanctum', name: 'Нефритовый ряд', text: 'Столы для Куварн и архив, где архивариуса не бывает.' },
          { map: 'lf_alley', name: 'Книжный переулок', text: 'Пахнет бумагой и лапшой. Под чехлом кто-то рассказывает.' },
          { map: 'lf_artisan', name: 'Комиссия по ремёслам', text: 'Кузница, которая топится соком мачты. Мачта против.' },
          { map: 'lf_delve', name: 'Нижний цех', text: 'Темно. Инструменты помнят дорогу сами.' },
          {
            map: 'lf_navalia',
            name: 'Верфь Комиссии по полётам',
            text: 'На стапеле лодка, которую никто не закончил. Зато обкатали.',
          },
          { map: 'lf_astrum', name: 'Обсерватория', text: 'Карты сорока берегов. На каждой резолюция: «Отказать».' },
          { map: 'lf_alchemy', name: 'Комиссия по алхимии', text: 'Тигли остыли, пациенты нет.' },
          {
            map: 'lf_evemist',
            name: 'Сад вечернего тумана',
            text: 'Туман такой густой, что у него есть запах и, кажется, мнение.',
          },
          {
            map: 'lf_terrace',
            name: 'Аптечная терраса',
            text: 'Травы, каменный алтарь и врач, которую нельзя поднимать на руки.',
          },
        ],
      },
      {
        name: 'Корни Трокзела',
        areas: [
          { map: 'lf_scale', name: 'Дно гавани', text: 'Море, которое корабль возит с собой на случай берега.' },
          { map: 'lf_roots', name: 'Корни Трокзела', text: 'Мачта пустила корни. В самой глубине бьётся золотое сердце.' },
        ],
      },
    ],
  },
]

/** The cars of the train, which stand at the head of every world's list. */
export const EXPRESS_AREAS: WorldArea[] = [
  { map: 'express', name: 'Вагон-салон', text: 'Касса, симулятор, гостевая книга и кофе, который надо пережить.' },
  { map: 'express_cabin', name: 'Спальный вагон', text: 'Две запертые двери, архив Веклайт и раскладной диван для багажа.' },
  { map: 'express_party', name: 'Вагон для вечеринок', text: 'Бар, автоматы и винтовая лестница наверх.' },
  { map: 'express_room', name: 'Комната Гробракс', text: 'У багажа есть полка, у пассажира комната. Это комната.' },
  { map: 'express_lab', name: 'Тестовый вагон', text: 'Пять терминалов и ни одной инструкции.' },
]

/** The train as a whole. */
export const EXPRESS_AREA: WorldArea = EXPRESS_AREAS[0]

/** The car of a map; null off the train. */
export const expressArea = (map: string): WorldArea | null => EXPRESS_AREAS.find((area) => area.map === map) ?? null

/**
 * A stop the player can be set down at. It refers to an area by map alone and carries its own
 * label and condition, so nothing is inherited from the WorldArea or WorldDef it belongs to. All
 * four fields are required: unlike the open condition of a world, need cannot be null.
 */
export interface DestinationDef {
  /**
   * Every map used below also has an entry in WORLDS or EXPRESS_AREAS. The reverse does not hold:
   * 'ax_town' and 'express_lab', for example, are listed as areas but not as stops.
   */
  map: string
  /** Mark to land on. */
  at: string
  /**
   * Full label, usually the world or the train, a colon and the area, so that it reads well
   * outside its world's list. Two leave the area out: 'express' shows just the name of the train,
   * and 'vo_control' just the name of the station.
   */
  name: string
  /**
   * Checked apart from the open condition of the world, and often different from it. 'ax_meadow'
   * needs ks_land although its world opens at ks_signal, while 'lf_cloud' needs lf_arrived,
   * exactly what opens its world. Loosening one leaves the other as it was.
   */
  need: Condition
}

/**
 * Cars of the train come first, then stops in the worlds. The condition of 'j_mabreska' shows how
 * a stop can close and open again: mabreska_intro makes it available, fled takes it away because
 * the first alternative fails, and returned brings it back through the second alternative even
 * while fled is still set.
 */
export const DESTINATIONS: DestinationDef[] = [
  { map: 'express', at: 'v', name: 'Redezudi zezevira', need: 'express_intro' },
  { map: 'express_cabin', at: 'v', name: 'Redezudi zezevira: Спальный вагон', need: 'express_intro' },
  { map: 'express_party', at: 'v', name: 'Redezudi zezevira: Вагон для вечеринок', need: 'express_intro' },
  { map: 'express_room', at: 'v', name: 'Redezudi zezevira: Комната Гробракс', need: 'room_open' },
  { map: 'vo_control', at: 'v', name: 'Космическая станция «Кайскин»', need: 'doom' },
  { map: 'j_plains', at: 's', name: 'Квеклим-VI: Пригородные снежные поля', need: 'express_intro' },
  { map: 'j_mabreska', at: 'v', name: 'Квеклим-VI: Мабреска', need: 'mabreska_intro&!fled|returned' },
  { map: 'u_gumbrel', at: 'a', name: 'Квеклим-VI: Бригевро', need: 'underworld' },
  { map: 'lf_cloud', at: 'v', name: 'Гретакс Рупагар: Кемокс', need: 'lf_arrived' },
  { map: 'ax_meadow', at: 'a', name: 'Греврар: Луга за стенами', need: 'ks_land' },
]
