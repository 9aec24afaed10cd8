// The English of the cards about items.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers the English for the item cards as soon as the module is loaded. The names and texts in
// gear.ts are the keys, letter for letter, including the quotes, the commas and the joke at the
// end, so an edit to a card has to be repeated here. Counts are spelled out as words in many
// entries, such as two boxes, five ores or every third node, and a changed number in a hook has to
// be carried into both languages by hand. A name and its text are two independent entries; adding
// a card therefore means adding two lines.
addEnDict({
  'Чужой багаж': "Someone Else's Luggage",
  'Сразу два ящика с простым вооружением. Владелец ищет зелёный чемодан, а эти синие.':
    'Two boxes of simple arms at once. The owner is looking for a green suitcase, and these are blue.',
  'Железо по подписке': 'Hardware Subscription',
  'Каждый третий узел приносит случайный базовый предмет. Первый месяц был бесплатным, остальные забыли посчитать.':
    'Every third node brings a random basic item. The first month was free, and nobody counted the others.',
  'Литейный кружок': 'Foundry Club',
  'Сразу два базовых предмета и две плавильные печи, если предметы не те. Кружок ведёт пожарный.':
    'Two basic items at once, and two furnaces in case they are the wrong ones. The club is run by a fireman.',
  'Шёпот из кармана': 'Whisper from the Pocket',
  'Сразу талисман удачи: он подскажет, чего не хватает вашему герою, и сам же это достанет.':
    'A lucky charm at once: it tells you what your hero lacks, and gets it, too.',
  'Дежурный двойник': 'Understudy',
  'Сразу идеальный проектор и два проектора сотрудника, для героев попроще. Оригиналы просят не сравнивать.':
    'A perfect projector at once, and two employee projectors for simpler heroes. The originals ask you not to compare.',
  'Лопата в придачу': 'Shovel Included',
  'Сразу открывает пять обычных кристальных руд. Лопату просили вернуть.':
    'Opens five common crystal ores at once. They want the shovel back.',
  'Шрамы украшают': 'Scars Look Good',
  'Каждое поражение от соперника приносит два случайных базовых предмета. Красота требует, но и платит.':
    'Every defeat by a rival brings two random basic items. Beauty has its price, and its pay.',
  'Посылка без адреса': 'Parcel without an Address',
  'Сразу два ящика с продвинутым вооружением. Почта сказала: раз вы открыли дверь, значит, вам.':
    'Two boxes of advanced arms at once. You opened the door, said the post office, so they are yours.',
  'Знак отличия': 'Badge of Distinction',
  'Если герой носит три предмета, в бою первый обычный продвинутый из них считается особым.':
    'If a hero wears three items, the first plain advanced one of them counts as special in battle.',
  'Сварочный шов': 'Welding Seam',
  'Два одинаковых продвинутых предмета на одном герое сплавляются в один особый, и место освобождается.':
    'Two equal advanced items on one hero melt into a single special one, and a slot is free again.',
  'Мусорный магнат': 'Trash Tycoon',
  'Каждая вторая победа над соперником приносит мусорный мешок. Три мешка складываются в золотой, и это не поговорка.':
    'Every second victory over a rival brings a trash bag. Three bags make a golden one, and that is no figure of speech.',
  'Камень за пазухой': 'Stone up the Sleeve',
  'Сразу красный и синий алмаз, а в начале каждого нового измерения ещё один, случайный.':
    'A red and a blue diamond at once, and another random one at the start of every new plane.',
  'Особое обращение': 'Special Treatment',
  'Сразу карта привилегии и ещё одна в начале каждого нового измерения. Обращайтесь к предметам на вы.':
    'A privilege card at once and another at the start of every new plane. Address your items as sir and madam.',
  'Руками трогать': 'Please Touch',
  'Сразу два ящика с особым вооружением. Смотритель музея уволился и снял табличку.':
    'Two boxes of special arms at once. The museum attendant has quit and taken the sign down.',
  'Приставной стул': 'Extra Chair',
  'Сразу самоцвет богатства и 20 монет: в отряде на одно место больше, и есть кого на него посадить.':
    'A gem of wealth and 20 coins at once: the team has room for one more, and you can afford who sits there.',
  'Радуга в мешке': 'Rainbow in a Sack',
  'Сразу открывает две радужные кристальные руды. Горшка на конце нет, всё внутри.':
    'Opens two rainbow crystal ores at once. There is no pot at the end, it is all inside.',
})
