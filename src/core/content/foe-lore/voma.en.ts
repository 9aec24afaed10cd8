// The Voma, the Swarm and whatever else comes through the station's walls.
import { addEnDict } from '../../english/record.ts'

// Gives the English for lore in which some oddities are deliberate and must survive tidying.
// "mistaik" answers the misspelt «адной» in an entry that boasts of having no errors, and the
// peaceful entry breaks off at "no need to" without a full stop, just as the Russian stops at «уже
// не». Puns are rebuilt rather than translated. The hound brings things that were thrown, so
// Russian idioms built on «бросить», such as giving up smoking, give way to a gauntlet, a tantrum
// and an election, which English also throws. "Contents: object" works as both noun and verb,
// standing in for «возражает».
addEnDict({
  'Первым входит в брошенную комнату и обходит её по часовой стрелке. Вязание, письмо, надкушенный бутерброд: через минуту на столе только то, что успели закончить.':
    'First into an abandoned room, and goes round it clockwise. Knitting, a letter, a bitten sandwich: a minute later the table holds only what somebody had got to the end of.',
  'На станции после него уцелели три вещи: кроссворд, табурет и заявление об уходе.':
    'On the station three things survived it: a crossword, a stool and a letter of resignation.',
  'Из объяснительной лаборанта: «Отчёт был почти готов. Потом вошло это, посмотрело в мой план и провело черту. Нет ни плана, ни отчёта, ни левой половины стола».':
    'From a lab assistant\'s excuse: "The report was nearly done. Then this thing came in, looked at my outline and drew a line. There is no outline, no report and no left half of the desk."',
  'Резолюция: «Верю. Но в прошлом году у вас это была собака».': 'In the margin: "I believe you. But last year it was the dog."',
  'Вома доедают не всё. У каждого замысла есть жёсткая серединка, то самое «а что, если», и её они выплёвывают.':
    'The Voma do not eat everything. Every idea has a hard little middle, the original "what if", and that they spit out.',
  'Серединка отлёживается, взлетает и пристаёт к стае. Если поднести её к уху, слышно начало очень хорошей мысли. Подносить не надо.':
    'The middle has a lie-down, takes off and joins the flock. Hold one to your ear and you can hear the beginning of a very good thought. Do not hold one to your ear.',
  'Знакомо чувство, будто кто-то глядит через плечо, пока вы пишете? Рука сбивается, слово не идёт, вы встаёте поставить чайник.':
    "You know the feeling that somebody is looking over your shoulder as you write? The hand falters, the word won't come, you get up to put the kettle on.",
  'Вот и всё, что он умеет. Остальные ждут за дверью.': 'That is all it can do. The others are waiting outside the door.',
  'Единственный из Вома, кто готовит себе сам. Найдёт почти законченное дело и чуть-чуть поправит: одну цифру в расчёте, одно слово в признании. Дело разваливается, можно подавать.':
    'The only one of the Voma that cooks for itself. It finds something nearly finished and makes one small correction: a digit in a sum, a word in a proposal. The thing falls apart, and dinner is served.',
  'Эту статью проверили дважды, и ошибок в ней нет ни адной.':
    'This entry has been checked twice and contains not a single mistaik.',
  'Мелким Вома хватает черновиков. Этому нужны стройки.': 'Small Voma get by on rough drafts. This one needs building sites.',
  'Приметы для прорабов: с потолка сыплется, хотя наверху никого; леса скрипят в безветрие; в смете появилась строка «прочее». При двух приметах из трёх уводите людей. При трёх положите последний кирпич и скажите громко: «Сдано».':
    'Signs for foremen: dust falls from the ceiling with nobody upstairs; the scaffolding creaks in still air; the estimate has grown a line called "sundries". At two signs out of three, clear the site. At three, lay one last brick and say loudly, "Done."',
  'Все, кто брался её описать, сходятся в одном: сначала становится очень спокойно. Кажется, что дела подождут, что сказано достаточно и что, в сущности, можно уже не':
    'All who have set out to describe it agree on one thing: first it gets very peaceful. It seems that the work can wait, that enough has been said, and that really there is no need to',
  'Приписка архивариуса: «Автор жив. Статья как есть. Записано».': 'Archivist\'s note: "Author alive. Entry as found. Noted."',
  'Из лабораторной тетради: «Взять каплю янтаря, два крыла, щепотку любопытства. Держать в тепле девять дней. Раньше крышку не поднимать».':
    'From a laboratory notebook: "Take a drop of amber, two wings and a pinch of curiosity. Keep warm for nine days. Do not lift the lid early."',
  'Ниже, другими чернилами: «Подняла на восьмой. Серединка сырая, характер тоже».':
    'Below, in different ink: "Lifted it on the eighth. Underdone in the middle, and so is the temper."',
  'Испытания прошли блестяще: иллюминатор стал таким чистым, что его совсем не было видно. Через минуту выяснилось почему.':
    'The trials were a triumph: the porthole came up so clean that it could not be seen at all. A minute later it became clear why.',
  'Зла жальник никому не желает. Он просто видит на вас пятнышко.':
    'The stinger wishes nobody any harm. It has simply noticed a speck on you.',
  'Самое крупное насекомое, выведенное в пробирке, и самое короткое по сроку годности. За первый ход он учится летать, к третьему знает всё о жизни, на пятом пересматривает взгляды.':
    'The largest insect ever raised in a test tube, and the one with the shortest shelf life. In its first turn it learns to fly, by the third it knows all about life, in the fifth it revises its views.',
  'Не судите его за спешку. Для него вы знакомы с детства.':
    'Do not blame it for rushing. As far as it is concerned, you have known each other since childhood.',
  'Памятка Майскайзо. Если из стены вышел гражданин, не спрашивайте, к кому он. Он не помнит и от вопроса расстраивается.':
    'A Maiskaizo leaflet. Should a citizen emerge from your wall, do not ask whom he has come to see. He does not remember, and the question upsets him.',
  'Не предлагайте стул. Не заклеивайте отверстие обоями. Запишите время, отойдите за вторую стену и ждите: ваша каверна очень важна для нас.':
    'Do not offer a chair. Do not paper over the opening. Note the time, retire behind a second wall and wait: your cavern is important to us.',
  'Список принесённого одной гончей за неделю: мяч, якорь, жребий, курение, тень на репутацию и чей-то жених.':
    "Things fetched by one hound in one week: a ball, an anchor, a pair of dice, a gauntlet, a tantrum and somebody's election.",
  'Всё это где-то бросили. Она кладёт находку к ногам и ждёт похвалы, а не дождавшись, приносит вас кому-нибудь ещё.':
    'All of it had been thrown somewhere. She lays her find at your feet and waits to be praised. Failing that, she fetches you for somebody else.',
  'Вес: меняется. Содержимое: возражает. Отправитель: не указан. Упаковка: своя, с зубами.':
    'Weight: varies. Contents: object. Sender: not stated. Packaging: own, with teeth.',
  'Если на складе нашёлся ящик, которого нет в описи, и он придвигается, когда вы отворачиваетесь, не расписывайтесь в получении.':
    'If the stores contain a crate that is not on the inventory, and it edges closer whenever you look away, do not sign for it.',
  'Никто не видел, чтобы в неё клали. Никто не видел, чтобы она тратила. Тем не менее каждая свинка полна, и экономисты просят об этом не напоминать.':
    'Nobody has seen a coin go in. Nobody has seen her spend one. Yet every piggy is full, and economists ask not to be reminded.',
  'Бейте быстро. Капюшон у неё затем, чтобы не оглядываться.': "Strike quickly. The hood is there so that she won't look back.",
})
