// The bookshelf: its worlds, and the series into which the documents are bound.
import type { BookSeries, BookWorld } from './records.ts'

/**
 * Describes the databank's bookshelf as plain data in two linked tables. A series names its world
 * by id, and each volume in it names a document by id, so the papers' own text is kept elsewhere
 * and only the binding is decided here. Nothing in these tables checks the links. The test beside
 * this file compares the volume ids with the keys of DOCS, so a document that is added, renamed or
 * dropped there needs the matching change here. The world ids below are what the series' `world`
 * fields repeat, so renaming one means editing every series that uses it.
 */
export const BOOK_WORLDS: BookWorld[] = [
  { id: 'express', name: 'Redezudi zezevira', crest: 'express' },
  { id: 'kaiskyn', name: 'Космическая станция «Кайскин»', crest: 'kaiskyn' },
  { id: 'queklim', name: 'Квеклим-VI', crest: 'queklim' },
  { id: 'grethax', name: 'Гретакс Рупагар', crest: 'grethax' },
]

/**
 * These hints are shared by volumes found in the same place, so rewording one changes the line for
 * all of them at once. Like the hints written out in place below, each is a lower-case request
 * with no full stop, and a new one should keep that form. The Russian text is also what an English
 * entry is filed under, so a reworded hint needs its dictionary key changed to the same letters.
 * This one also serves `s6_hollow_protocol`, which belongs to the station's shelf though its hint
 * sends the reader to the train.
 */
const ON_BOARD = 'поднимитесь в поезд'
/**
 * Shared by both cargo sheets, which therefore give the reader the same direction. The hint is
 * only text: changing it does not alter when or where a document is obtained.
 */
const IN_HARBOUR = 'прибудьте в гавань Кемокс'
/**
 * Covers the fair guide and the tea list. The other two volumes of the same series use the Jade
 * Row hint, so a series may mix places.
 */
const AT_FAIR = 'побывайте на Большой ярмарке'
/**
 * The most widely spread of the Grethax hints: it serves volumes in the leisure, office, tale and
 * lesson series. Check that a new wording suits all of them before changing it.
 */
const IN_JADE_ROW = 'побывайте в Нефритовом ряду'
/**
 * Used by the second classroom note and by the first scroll, which stand in different series. The
 * first note and the second scroll have other hints, so neither pair can be found in one place.
 */
const AT_ALCHEMISTS = 'побывайте в Комиссии по алхимии'
/**
 * Used by the grown-up version of the tale, the second scroll and the inscription on the stone. It
 * names no office or street, unlike the other Grethax hints.
 */
const BY_WATER = 'спуститесь к воде в глубине корабля'

/**
 * Every key of DOCS must appear here as a volume id exactly once, and no other id may appear. To
 * move a paper, cut its line from one series and paste it into another: left in both, it makes the
 * sorted id list one longer than the list of documents, and the shelf test fails. A series must
 * hold one to seven volumes; the fullest here have four, so they can take three more. Id prefixes
 * do not decide the binding: `exp_left` holds `ax_guild_code` and `tromito_pamphlet`. Labels may
 * lean on the series title, as «Лист первый» does under «Портовые бумаги».
 */
export const BOOK_SERIES: BookSeries[] = [
  {
    id: 'exp_service',
    world: 'express',
    title: 'Служебная полка',
    desc: 'По этим бумагам живёт поезд. Некоторые он даже соблюдает.',
    icon: 'book',
    vols: [
      { id: 'exp_rules', label: 'Правила проезда', where: ON_BOARD },
      { id: 'exp_veklaith_notes', label: 'Заметки об архиве', where: ON_BOARD },
      { id: 'exp_coffee', label: 'Кофе по-дорожному', where: ON_BOARD },
    ],
  },
  {
    id: 'exp_private',
    world: 'express',
    title: 'Между нами',
    desc: 'То, что узнаёшь о попутчиках, только если едешь достаточно долго и берёшься помогать.',
    icon: 'letter',
    vols: [
      { id: 'exp_lullaby', label: 'С одной пластинки', where: 'разберитесь с пластинкой в вагоне-салоне' },
      { id: 'exp_hand_sample', label: 'Образец почерка', where: 'выясните, кто писал в гостевой книге поезда' },
      { id: 'exp_inspection', label: 'Акт осмотра кают', where: 'помогите проводнику осмотреть каюты' },
    ],
  },
  {
    id: 'exp_left',
    world: 'express',
    title: 'Забыто в вагоне',
    desc: 'Вынуто из-под диванов. Хидрескан хранит всё: вдруг хозяева сядут снова.',
    icon: 'paper',
    vols: [
      { id: 'ax_guild_code', label: 'Устав гильдии', where: ON_BOARD },
      { id: 'ax_wiz_journal', label: 'Приходная книга', where: ON_BOARD },
      { id: 'saihy_midnight_note', label: 'Потеряно за день', where: ON_BOARD },
      { id: 'tromito_pamphlet', label: 'Памятка гостя', where: ON_BOARD },
    ],
  },
  {
    id: 'vo_walls',
    world: 'kaiskyn',
    title: 'Со стен станции',
    desc: 'Всё, что повесили на время эвакуации и с тех пор не сняли.',
    icon: 'paper',
    vols: [
      { id: 'vo_news', label: 'Наши пластиковые вилки', where: 'поищите стенгазету в базовом секторе' },
      { id: 'vo_plan', label: 'План эвакуации', where: 'осмотрите столы на складе Тумрабет' },
    ],
  },
  {
    id: 'vo_porter',
    world: 'kaiskyn',
    title: 'Документы на изделие',
    desc: 'Не каждому удаётся прочесть, из чего он состоит и почём обошёлся.',
    icon: 'screen',
    vols: [
      { id: 's6_hollow_protocol', label: 'Протокол сборки', where: ON_BOARD },
      { id: 'vo_receipt', label: 'Накладная', where: 'поищите в офисе Кайскин' },
    ],
  },
  {
    id: 'vo_home',
    world: 'kaiskyn',
    title: 'Письма из дома',
    desc: 'От хорошей семьи можно улететь в космос. Почта ходит и туда.',
    icon: 'letter',
    vols: [{ id: 'vo_manners', label: 'О манерах', where: 'поищите у главного пульта' }],
  },
  {
    id: 'j_press',
    world: 'queklim',
    title: 'Городская печать',
    desc: 'Мабреска любит печатное слово и подолгу его не меняет.',
    icon: 'paper',
    vols: [
      { id: 'j_paper_eve', label: 'Газета «Накануне»', where: 'возьмите газету на улице Мабрески' },
      { id: 'j_vordulin_notice', label: 'Объявление жильцам', where: 'поищите в квартале Вордулин' },
      { id: 'j_paper_today', label: 'Следующий номер', where: 'зайдите за газетой, когда будут новости' },
    ],
  },
  {
    id: 'j_counters',
    world: 'queklim',
    title: 'С прилавков',
    desc: 'Книги, которые лежат у входа на верёвочке. Самое правдивое чтение в городе.',
    icon: 'book',
    vols: [
      { id: 'j_guest_book', label: 'Отзывы постояльцев', where: 'загляните в гостиницу «Завтрак»' },
      { id: 'j_flower_care', label: 'Распорядок дня цветка', where: 'загляните в цветочную лавку' },
      { id: 'j_repairs', label: 'Заказы мастерской', where: 'загляните в мастерскую «Рувралор»' },
    ],
  },
  {
    id: 'j_snow',
    world: 'queklim',
    title: 'Записки из снегов',
    desc: 'Написано в варежках, людьми, которым хорошо одним.',
    icon: 'book',
    vols: [
      { id: 'bf_radio', label: 'Журнал радиоперехвата', where: 'поищите у палатки в снежных полях' },
      { id: 'bf_hut', label: 'Старая тетрадь', where: 'помогите Байфам с белым пятном на карте' },
    ],
  },
  {
    id: 'j_museum',
    world: 'queklim',
    title: 'Музейные бумаги',
    desc: 'История города в двух видах: для посетителей и как было.',
    icon: 'book',
    vols: [
      { id: 'mu_guide', label: 'Путеводитель по музею', where: 'поговорите с директором музея' },
      { id: 'mu_minutes', label: 'Протокол № 1', where: 'помогите музею с янтарными записями' },
      { id: 'mu_lantern', label: 'Новая табличка', where: 'вернитесь в музей, когда добавят витрину' },
    ],
  },
  {
    id: 'u_rules',
    world: 'queklim',
    title: 'Подземные порядки',
    desc: 'Чем меньше у людей есть, тем подробнее они договариваются, как это делить.',
    icon: 'paper',
    vols: [
      { id: 'u_tokens', label: 'Как делят тепло', where: 'поищите там, где греются в Бригевро' },
      { id: 'u_leaflet', label: 'Памятка для больных', where: 'загляните в клинику' },
      { id: 'u_ring_rules', label: 'Правила ринга', where: 'загляните на Кулачный ринг' },
      { id: 'u_shelter', label: 'Как у нас заведено', where: 'поищите у огня в Гламбруке' },
    ],
  },
  {
    id: 'u_unanswered',
    world: 'queklim',
    title: 'До востребования',
    desc: 'Написано тем, кто ушёл, не пришёл или не назвался.',
    icon: 'letter',
    vols: [
      { id: 'u_complaints', label: 'Жалобы и ответы', where: 'загляните в Гранд-отель' },
      { id: 'u_exam', label: 'Экзаменационный лист', where: 'разберитесь со всеми вагонетками в Кестроде' },
      { id: 'ri_notice', label: 'К жителям Кемрита', where: 'осмотрите прилавки в Кемрите' },
      { id: 'ri_letter', label: 'Никому, лично', where: 'узнайте, что за передачу смотрят в приюте' },
    ],
  },
  {
    id: 'u_machines',
    world: 'queklim',
    title: 'Машинопись',
    desc: 'Роботы пишут о семье, власти и супе. Орфография безупречна.',
    icon: 'screen',
    vols: [
      { id: 'pz_family', label: 'Семейный альбом', where: 'поговорите с Бигрот у неё дома' },
      { id: 'pz_decree', label: 'Указ о людях', where: 'поищите в Пазурене' },
      { id: 'pz_soups', label: 'Журнал супов', where: 'помогите повару в Пазурене и зайдите к нему снова' },
    ],
  },
  {
    id: 'lf_cargo',
    world: 'grethax',
    title: 'Портовые бумаги',
    desc: 'Что везёт корабль и в каком оно состоянии.',
    icon: 'paper',
    vols: [
      { id: 'lf_cargo1', label: 'Лист первый', where: IN_HARBOUR },
      { id: 'lf_cargo2', label: 'Лист второй', where: IN_HARBOUR },
    ],
  },
  {
    id: 'lf_leisure',
    world: 'grethax',
    title: 'Досуг на борту',
    desc: 'Где торговаться, что пить и во что играть, если дорога затянулась.',
    icon: 'book',
    vols: [
      { id: 'lf_guide_haven', label: 'Ярмарка за один день', where: AT_FAIR },
      { id: 'lf_tea_menu', label: 'Чайная карта', where: AT_FAIR },
      { id: 'lf_celestial_jade', label: 'Куварн для начинающих', where: IN_JADE_ROW },
      { id: 'lf_alley_charter', label: 'Уговор книжников', where: IN_JADE_ROW },
    ],
  },
  {
    id: 'lf_offices',
    world: 'grethax',
    title: 'Для служебного пользования',
    desc: 'Постановления, сводки и счета. Между строк попадаются люди.',
    icon: 'screen',
    vols: [
      { id: 'lf_div_report', label: 'Сводка предсказаний', where: 'побывайте в Зале предсказаний' },
      { id: 'lf_huzhyzu_edict', label: 'Постановление Хужизу', where: IN_JADE_ROW },
      { id: 'lf_artisan_log', label: 'Журнал мастера', where: 'побывайте в Комиссии по ремёслам' },
      { id: 'lf_bigar_note', label: 'Расходы лейтенанта', where: 'доложите генералу, когда всё закончится' },
    ],
  },
  {
    id: 'lf_five',
    world: 'grethax',
    title: 'Пятеро из Дрогвел',
    desc: 'Любимая сказка небесного города. Известна в двух списках.',
    icon: 'book',
    vols: [
      { id: 'lf_quintet1', label: 'Для детей', where: IN_JADE_ROW },
      { id: 'lf_quintet2', label: 'Для подросших', where: BY_WATER },
    ],
  },
  {
    id: 'lf_lesson',
    world: 'grethax',
    title: 'Из-под парты',
    desc: 'Бумажки, которые передают, пока учитель смотрит на доску.',
    icon: 'letter',
    vols: [
      { id: 'lf_sanctus_note1', label: 'Первая записка', where: IN_JADE_ROW },
      { id: 'lf_sanctus_note2', label: 'Вторая записка', where: AT_ALCHEMISTS },
      { id: 'lf_undestroyed', label: 'Уцелевшая страница', where: 'дойдите до мастера алхимиков' },
    ],
  },
  {
    id: 'lf_water',
    world: 'grethax',
    title: 'Писано у воды',
    desc: 'Самые старые строки на корабле. Сушить не пытайтесь.',
    icon: 'book',
    vols: [
      { id: 'lf_vresole_scroll1', label: 'Первый свиток', where: AT_ALCHEMISTS },
      { id: 'lf_vresole_scroll2', label: 'Второй свиток', where: BY_WATER },
      { id: 'lf_scale_inscription', label: 'Надпись на камне', where: BY_WATER },
    ],
  },
]
