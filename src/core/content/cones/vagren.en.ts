// The English of vagren.ts.
import { addEnDict } from '../../english/record.ts'

// Passes a single object of Russian sentences and their English to addEnDict while the module is
// being loaded. One Russian wording can have just one English here, because an object holds a key
// once; two texts worded alike would have to share the entry. A one-word key such as Пополам
// stands without quotes and is still the same string key, whereas keys with spaces or punctuation
// need them. Some figures are part of the sentence instead of a # mark, like the 80% HP bound in
// Cardboard Partner and the 2 turns in The Orchestra Stepped Out, so a change there has to be made
// in key and value alike.
addEnDict({
  'Ворота закрыты вежливо': 'A Gate Politely Closed',
  'Шанс крита +#1%. Навык или абсолютная техника дают лёд. урон +#2% на #3 хода, до #4 раз.':
    'CRIT Rate +#1%. A Skill or Ultimate gives Ice DMG +#2% for #3 turns, up to #4 times.',
  'Зизет закрыла каверну и повесила табличку «Приём окончен».\nКто-то с той стороны постучал и извинился.':
    'Zyzeth closed the cavern and hung up a sign: "Office closed".\nSomebody on the other side knocked and apologised.',
  'Оркестр вышел на минуту': 'The Orchestra Stepped Out',
  'Крит. урон +#1%. Каждая нота Вебре даёт на 2 хода урон +#2%, герой игнорирует #3% защиты.':
    "CRIT DMG +#1%. Each of Vebre's notes gives for 2 turns DMG +#2% and ignoring #3% of DEF.",
  'Минута длится с прошлой осени. Стулья тёплые: Фитри пересаживается.':
    'The minute has lasted since last autumn. The chairs are warm: Fytry keeps changing seats.',
  'Туман на втором канале': 'Fog on Channel Two',
  'Шанс крита +#1%. Урон +#2% в дополнительном ходу, +#3% в общей атаке.':
    'CRIT Rate +#1%. DMG +#2% in an extra turn, +#3% in an All-Out Attack.',
  'Телевизор был выключен и показывал правду.\nПажаглин починил выключатель. Правду оставил.':
    'The set was switched off and showed the truth.\nPazhaglyn mended the switch. He left the truth as it was.',
  'Патруль размером с ладонь': 'A Palm-Sized Patrol',
  'Ещё раз: стоять': 'I Repeat: Freeze',
  'Шанс крита +#1%. Роботы-близнецы бьют на #2% сильнее. Когда падает отмеченный враг, герой получает #3 энергии.':
    'CRIT Rate +#1%. The twin robots hit #2% harder. When the marked enemy falls, the hero gains #3 Energy.',
  'Пятеро в шлемах поднялись на холм и арестовали закат.\nКлидрифакс зачитала ему права.':
    'Five in helmets climbed the hill and arrested the sunset.\nKlidryfax read it its rights.',
  'Закат по акции': 'Sunset on Special Offer',
  'Только сегодня': 'Today Only',
  'Атака +#1%, урон бонус-атак ещё +#2%.': 'ATK +#1%, follow-up DMG another +#2%.',
  'Два лимонада по цене одного, второй для того, кто поднимется на крышу.\nБеплар ждёт и не пьёт оба.':
    "Two lemonades for the price of one, the second for whoever comes up to the roof.\nBeplar is waiting and hasn't touched either.",
  'Двойная порция пинка': 'A Double Helping of Kick',
  'С подливой': 'With Gravy',
  'Шанс крита +#1%. Урон +#2% по пробитым врагам.': 'CRIT Rate +#1%. DMG +#2% against broken enemies.',
  'Плугрис бьёт ногой по груше и не роняет тарелку.\nДракон на плакате голоден и впечатлён.':
    'Plugris kicks the punchbag and does not drop the plate.\nThe dragon on the poster is hungry and impressed.',
  'Маска танцует одна': 'The Mask Dances Alone',
  'Разрешите пригласить': 'May I Have This Dance',
  'Крит. урон +#1%. Пока призванный рядом, урон +#2%, у его ударов тоже.':
    'CRIT DMG +#1%. While a summon is present, DMG is +#2%, for its blows too.',
  'Хозяин ушёл домой, маска осталась на вальс. Ведёт она.': 'Its owner went home, the mask stayed for the waltz. It leads.',
  'Здравствуйте дважды': 'Hello Twice Over',
  'Ответ: да': 'Answer: Yes',
  'Атака +#1%. После абсолютной техники обычная атака и призванные бьют на #2% сильнее #3 хода.':
    'ATK +#1%. After the Ultimate Basic Attack and summons hit #2% harder for #3 turns.',
  'Ротодрам поздоровалась пирогом, гостья вопросом номер один.\nПирог ответил верно.':
    'Rotodram said hello with a cake, her guest with question number one.\nThe cake got it right.',
  'Книга, которая зевнула': 'The Book That Yawned',
  'На чём я заснула': 'Where Did I Nod Off',
  'Макс. HP +#1%. Удар призванного повышает лечение героя на #2% на #3 хода.':
    "Max HP +#1%. A summon's blow raises the hero's healing by #2% for #3 turns.",
  'Из неё вылетели буквы и теперь светят в комнате вместо лампы.\nЧитать темно, зато уютно.':
    'Letters flew out of it and now light the room in place of a lamp.\nToo dark to read, but cosy.',
  'Пятый лепесток': 'The Fifth Petal',
  Пополам: 'Halves',
  'Шанс крита +#1%. Крит. урон призванных +#2%.': "CRIT Rate +#1%. Summons' CRIT DMG +#2%.",
  'Пять лепестков: любит, ждёт, опоздает, извинится, любит.':
    'Five petals: loves me, waits for me, runs late, apologises, loves me.',
  'Царство на секунду': 'A Reign of One Second',
  'Раз, и всё': 'And That Was It',
  'Атака +#1%. Ход призванного и помощь союзникам рядом с ним дают отряду урон +#2% на #3 хода.':
    "ATK +#1%. A summon's turn, and helping allies beside it, give the party DMG +#2% for #3 turns.",
  'Правление длилось полторы секунды. Налоги отменены, праздник объявлен.':
    'The reign lasted a second and a half. Taxes abolished, a holiday declared.',
  'Картонный напарник': 'Cardboard Partner',
  'Он меня прикроет': "He's Got My Back",
  'Атака +#1%. Урон +#2% по врагам, у которых больше 80% HP.': 'ATK +#1%. DMG +#2% against enemies above 80% HP.',
  'Стоит смирно, молчит, не берёт взяток.\nКлидрифакс подала на него представление к награде.':
    'Stands still, says nothing, takes no bribes.\nKlidryfax has put him forward for a medal.',
})
