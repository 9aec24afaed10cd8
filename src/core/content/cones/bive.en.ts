// The English of bive.ts.
import { addEnDict } from '../../english/record.ts'

// Hands the English for one set of cones to the dictionary as pairs, with the Russian text itself
// as the key. The call runs when the module is loaded and the module exports nothing, so it has to
// be imported for its effect. A cone's texts stand together: name, title of the passive,
// description, then lore. That order is only for the reader, since a pair is tied to its cone by
// the key alone. The Russian table isn't imported here, so a text edited there needs the same edit
// in its key here, down to marks, punctuation and line breaks.
addEnDict({
  'Отражение ставит чайник': 'The Reflection Makes Tea',
  'Ложка терпения': 'A Spoonful of Patience',
  'Эффект пробития +#1%. После абсолютной техники урон союзников +#2% на #3 хода, при эффекте пробития от #4% возвращается очко навыка.':
    "Break Effect +#1%. After the Ultimate allies' DMG is +#2% for #3 turns; with Break Effect of #4% or more a Skill Point returns.",
  'Ротодрам закрыла глаза, и отражение тоже.\nЧайник при этом кто-то снял с огня.':
    'Rotodram closed her eyes, and so did the reflection.\nSomebody took the kettle off all the same.',
  'Концерт без грима': 'A Concert without Make-Up',
  'Своё лицо': "A Face of One's Own",
  'Восстановление энергии +#1%, скорость +#3%. Когда герой анализирует врага, урон отряда +#2% на 2 хода.':
    "Energy Regen +#1%, SPD +#3%. When the hero analyses an enemy, the party's DMG is +#2% for 2 turns.",
  'Зал хлопал звезде. Заказ на тофу принёс тот, кто хлопал громче всех.\nАвтограф он попросил на накладной.':
    'The hall applauded the star. The order for tofu came from whoever clapped loudest.\nHe asked for the autograph on the delivery note.',
  'Ворота настежь': 'Gates Wide Open',
  'Огонь. Пожалуйста': 'Fire. If You Please',
  'Восстановление энергии +#1%. После навыка урон следующего союзника +#2% на #3 ход. Абсолютная техника на союзников через раз возвращает очко навыка.':
    "Energy Regen +#1%. After a Skill the next ally's DMG is +#2% for #3 turn. Every other Ultimate on allies returns a Skill Point.",
  'Габеску поприветствовала снег, стену и обе створки.\nСтворки растрогались и не закрылись.':
    'Gabesku greeted the snow, the wall and each of the gates in turn.\nThe gates were so touched that they forgot to close.',
  'Куклы на премьере': 'Dolls at the Premiere',
  'Все на местах': 'Places, Everyone',
  'Восстановление энергии +#1%. Навык повышает урон всех союзников на #2% на #3 хода.':
    'Energy Regen +#1%. The Skill raises the DMG of all allies by #2% for #3 turns.',
  'Билет был один, куклы пришли все.\nКайскин сидит в последнем ряду. Ей почти интересно.':
    'There was one ticket, and all the dolls came.\nKaiskyn sits in the back row. She is almost interested.',
  'Покупка в телескоп': 'Bought by Telescope',
  'Простите, телескоп': 'Pardon Me, Telescope',
  'Урон стихии героя у всех союзников +#1%.': "All allies' DMG of the hero's element +#1%.",
  'Фогор случайно навела телескоп и случайно купила.\nОбе вежливо вращаются.':
    'Fogor pointed the telescope by accident and bought by accident.\nBoth revolve politely.',
  'Долг пополам': 'Half a Debt',
  'Середина ближе ко мне': 'The Middle, Nearer to Me',
  'Макс. HP +#3%. В начале хода героя союзник, у которого меньше #1% энергии, получает #2 энергии.':
    "Max HP +#3%. At the start of the hero's turn an ally with less than #1% Energy gains #2 Energy.",
  'Тайпло протянула жетон и сказала, что это подарок.\nЖираган проверила, нет ли на нём процентов.':
    'Taiplo held out a token and said that it was a present.\nZhiragan checked it for interest.',
  'Протокол при свечах': 'Minutes by Candlelight',
  'Молчал громко': 'Silent, Loudly',
  'Макс. HP +#1%. После абсолютной техники скорость +#2% на #3 хода.':
    'Max HP +#1%. After the Ultimate SPD is +#2% for #3 turns.',
  'Свидетель дул на свечи, протокол взлетал.\nБетот записала и это.':
    'The witness blew on the candles, and the minutes flew off the table.\nBethoth put that down too.',
  'Шесть светофоров': 'Six Red Lights',
  'Он покраснел': 'It Blushed',
  'Урон пробития всех союзников +#1%.': "All allies' Break DMG +#1%.",
  'Вертушка крутится и без погони, но с погоней быстрее.\nВаглол проверяла шесть раз, по числу светофоров.':
    'The pinwheel turns without a chase too, but faster with one.\nVaglol checked six times, once for each red light.',
  'Две сестры в рамке': 'Two Sisters in a Frame',
  'Стой ровно': 'Stand Up Straight',
  'Эффект пробития +#1%. После атаки герой получает #2 энергии, раз за ход.':
    'Break Effect +#1%. After an attack the hero gains #2 Energy, once a turn.',
  'Старшая сказала: «Не моргай». Младшая не моргала четырнадцать лет.':
    'The elder sister said: "Don\'t blink." The younger didn\'t, for fourteen years.',
  'Солнце в цилиндре': 'The Sun in a Top Hat',
  'И вам доброе утро': 'Good Morning to You Too',
  'После обычной атаки, навыка или абсолютной техники героя союзники бьют таким же действием на #1% сильнее, пока герой не сделает новое.':
    "After the hero's Basic Attack, Skill or Ultimate allies hit #1% harder with the same kind of action, until the hero makes another.",
  'Шляпу оно сняло, здороваясь. С тех пор рассвет.': 'It took off its hat to say hello. It has been dawn ever since.',
  'Спектакль на ящиках': 'A Play on Crates',
  'Второй акт сразу': 'Straight to Act Two',
  'Макс. HP +#2%. После абсолютной техники действия всех союзников продвигаются на #1%.':
    "Max HP +#2%. After the Ultimate all allies' actions are advanced by #1%.",
  'Тодрем играла Великий Мрак, Бигрот играла дерево.\nДерево получило больше цветов.':
    'Todrem played the Great Gloom, Bigroth played a tree.\nThe tree got more flowers.',
  'Дубль с лепестками': 'The Take with Petals',
  'Не дышать': 'Hold Your Breath',
  'Макс. HP +#1%. Крит. урон +#2% у союзников, чей Путь в отряде представлен дважды.':
    'Max HP +#1%. CRIT DMG +#2% for allies whose Path the party holds twice.',
  'Дашас ждала, пока упадёт последний лепесток. Упал весь куст.\nВ кадре прекрасно.':
    'Dashas waited for the last petal to fall. The whole bush fell.\nThe picture is lovely.',
  'Ломтик на ночь': 'A Slice before Bed',
  'Секрет ножа': "The Knife's Secret",
  'Каждый ход героя у отряда сменяется усиление: атака +#1%, крит. урон +#2% или восстановление энергии +#3%.':
    "Each of the hero's turns changes the party's buff: ATK +#1%, CRIT DMG +#2% or Energy Regen +#3%.",
  'Каждую ночь он отрезает ломтик. К середине месяца ему стыдно, и он приклеивает обратно.':
    'Every night he cuts off a slice. By the middle of the month he is ashamed and glues them back.',
  'Семь соседей, одна песня': 'Seven Neighbours, One Song',
  'Стена тонкая': 'Thin Walls',
  'Атака всех союзников +#1% до конца боя.': "All allies' ATK +#1% for the battle.",
  'Начал один, в ванной. Остальные подхватили, чтобы он замолчал.\nВышло красиво.':
    'It began with one of them, in the bath. The others joined in to make him stop.\nIt came out beautifully.',
})
