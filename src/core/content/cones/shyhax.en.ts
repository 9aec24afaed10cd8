// The English of shyhax.ts.
import { addEnDict } from '../../english/record.ts'

// Adds its pairs of Russian text and English wording to the shared dictionary by one call at load
// time. English may move a mark as long as it keeps its number: in Ladder to the Shelf the Russian
// runs #1, #2, #4, #5, #3 and the English #1, #4, #5, #2, #3, so the turn count is still #2.
// Renumbering by reading order would swap the turns with a percentage. Signs may change with the
// phrasing too: the eclipse text has −#4% of defence in Russian, with a true minus character
// rather than a hyphen, and "#4% of DEF is ignored" in English, where a kept minus would reverse
// the sense.
addEnDict({
  'Поле чужих мечей': "Field of Strangers' Swords",
  'Недоступная сторона': 'The Unreachable Side',
  'Шанс крита +#1%, макс. HP +#2%. Получив удар или потратив HP, герой наносит на #3% больше урона до конца ближайшей атаки.':
    'CRIT Rate +#1%, Max HP +#2%. Struck or paying HP, the hero deals #3% more DMG until the end of the next attack.',
  'Скажеги прочёл имена на всех рукоятях. Одно стёрлось.\nОн поклонился и ему, на всякий случай.':
    'Skazhegy read the names on all the hilts. One had worn away.\nHe bowed to it as well, just in case.',
  'Колыбельная для семи овец': 'Lullaby for Seven Sheep',
  'Крит. урон +#1%. Взрыв печати наносит на #2% больше урона, после него атака +#3% на 2 хода.':
    'CRIT DMG +#1%. A bursting Seal deals #2% more DMG, and then ATK is +#3% for 2 turns.',
  'Семь овец уснули у костра. Восьмая сидит в темноте и держит ножи.\nФитри поёт именно ей.':
    'Seven sheep fell asleep by the fire. The eighth sits in the dark and holds the knives.\nFytry is singing to that one.',
  'Лестница до полки': 'Ladder to the Shelf',
  'Прочитано вслух': 'Read Aloud',
  'Шанс крита +#1%. Обычная атака даёт на #2 хода атаку +#4% и восстановление энергии +#5%, складывается до #3 раз.':
    'CRIT Rate +#1%. A Basic Attack gives ATK +#4% and Energy Regen +#5% for #2 turns, stacking up to #3 times.',
  'Чужое имя он хранил на нижней полке, своё на верхней.\nПришлось построить лестницу из света.':
    "Somebody else's name he kept on the bottom shelf, his own on the top one.\nHe had to build himself a ladder out of light.",
  'Луна вне списков': 'The Moon Off the Rolls',
  'Второго удара не было': 'There Was No Second Blow',
  'Крит. урон +#1%. Раны союзников копят до #2 затмений: урон +#3% за каждое, при полном счёте ещё и защита цели −#4%. Действие героя их тратит.':
    "CRIT DMG +#1%. Allies' wounds gather up to #2 eclipses: DMG +#3% each, and with all of them #4% of DEF is ignored. The hero's action spends them.",
  'Гегламайн вычеркнули аккуратно, по линейке.\nЛуну под той же строкой вычеркнуть забыли, и она светит.':
    'Geglamain was struck out neatly, with a ruler.\nNobody thought of striking out the moon on the same line, and it shines.',
  'Робот на двоих': 'A Robot for Two',
  'Запасных нет': 'No Spares',
  'Атака +#1%. Победа над врагом, полученный удар или трата HP лечат на #2% атаки и дают урон +#3% на 1 ход, раз за ход.':
    'ATK +#1%. Defeating an enemy, taking a blow or paying HP heals by #2% of ATK and gives DMG +#3% for 1 turn, once a turn.',
  'Бигрот спросила, где у робота запасная рука.\n«ЗАПАСНЫХ НЕТ. ПОЭТОМУ БЕРЕГУ ТВОЮ».':
    'Bigroth asked where the robot kept its spare arm.\n"THERE ARE NO SPARES. HENCE I LOOK AFTER YOURS."',
  'Затмение по записи': 'Eclipse by Appointment',
  'Запись на четверг': 'Thursday, by Appointment',
  'Каждая атака повышает атаку героя на #1%, до #2 раз за бой. Пробитие врага даёт урон +#3% на #4 хода.':
    "Every attack raises the hero's ATK by #1%, up to #2 times a battle. Breaking an enemy gives DMG +#3% for #4 turns.",
  'Кайскин заказала затмение для коллекции. Солнце переспросило адрес.\nСлова потрачены: три. «Сюда. Быстрее. Красиво».':
    'Kaiskyn ordered an eclipse for her collection. The sun asked for the address twice.\nWords spent: three. "Here. Faster. Pretty."',
  'Ложная тревога': 'False Alarm',
  'Почти цел': 'Almost Intact',
  'Атака +#1%. Урон +#2% по врагам, у которых доля HP не меньше, чем у героя.':
    "ATK +#1%. DMG +#2% against enemies whose share of HP is no smaller than the hero's.",
  'Тревога была ложной. Перелом был настоящий.\nПеретрайн записал оба в один столбик.':
    'The alarm was false. The fracture was real.\nPeretrain entered them in the same column.',
  'Клад Вуртаны': 'Treasure of the Vurtany',
  'Копать в три лопаты': 'Three Shovels at Once',
  'Обычная атака, навык и абсолютная техника, попав по врагу, повышают атаку на #1% каждая, до конца боя.':
    'Basic Attack, Skill and Ultimate each raise ATK by #1% for the battle once they have hit an enemy.',
  'В сундуке лежали крышка, карта другого сундука и полпеченья.\nВеликий Мрак объявила это богатством и разделила поровну.':
    'In the chest lay a lid, a map to another chest and half a biscuit.\nThe Great Gloom declared it a fortune and shared it equally.',
  'Утренняя зарядка': 'Morning Exercise',
  'Считаю удары': 'Counting Blows',
  'Шанс эффекта +#4%. Удар с базовым шансом #1% снижает защиту врага на #2% на #3 хода.':
    "Effect Hit +#4%. A blow has a #1% base chance to lower the enemy's DEF by #2% for #3 turns.",
  'Раз в корпус, два в челюсть, три, четыре, пять за воротник.\nБлокловар называет это зарядкой.':
    'One to the body, two to the jaw, three, four and five down the collar.\nBloklovar calls it morning exercise.',
  'Правая рука за': 'Right Arm in Favour',
  'Нога решила': 'The Leg Has Decided',
  'Эффект пробития +#1%. В начале боя и после пробития врага скорость +#2% на #3 хода, раз за ход.':
    'Break Effect +#1%. At the start of battle and after breaking an enemy SPD is +#2% for #3 turns, once a turn.',
  'Правая рука за, левая воздержалась, месяц при своём мнении.\nМитолар уже бежит.':
    'Right arm for, left arm abstaining, the moon holding a view of its own.\nMitolar is running already.',
  'Один венок на двоих': 'One Wreath for Two',
  'Твоя очередь': 'Your Turn',
  'Атака +#1%. После победы над врагом шанс крита +#2% на #3 хода.':
    'ATK +#1%. After defeating an enemy CRIT Rate is +#2% for #3 turns.',
  'Сёстры сплели венок и заспорили, кому носить.\nНосит ромашка: она не спорила.':
    'The sisters made a wreath and argued about who would wear it.\nThe daisy does: it did not argue.',
  'Восемь записок мечу': 'Eight Notes to a Sword',
  'Ответа не надо': 'No Reply Needed',
  'Атака +#1%, шанс крита +#2%.': 'ATK +#1%, CRIT Rate +#2%.',
  'Семь записок с благодарностью, одна с просьбой вернуть лопату.\nМеч стоит в снегу и перечитывает.':
    'Seven notes say thank you, one asks for a shovel back.\nThe sword stands in the snow and rereads them.',
  'Облаянная планета': 'A Planet Barked At',
  'Гав (радостно)': 'Woof (Gladly)',
  'Атака +#1%. Урон +#2% по врагам с Горением или Кровотечением.': 'ATK +#1%. DMG +#2% against burning and bleeding enemies.',
  'Лайдут облаял планету, и она повернулась другим боком.\nОн считает, что победил.':
    'Laiduth barked at the planet until it turned away.\nHe considers that a victory.',
  'Шлем с огоньком': 'A Helmet with Some Fire',
  'Стало жарко': 'It Got Warm',
  'Потеряв от урона за одно действие больше #1% макс. HP, герой лечится на #3% макс. HP, его урон +#2% на #4 хода. Повторно через #5 хода.':
    'Having lost more than #1% of Max HP to DMG in one action, the hero heals by #3% of Max HP and deals +#2% DMG for #4 turns. Again after #5 turns.',
  'Рыцарь грел в нём суп, пока не вспомнил, что шлем надет.\nСуп удался.':
    'The knight was warming soup in it when he remembered that he had it on.\nThe soup turned out well.',
  'Тупик с урной': 'Dead End with a Bin',
  'Там тоже урна': "There's a Bin There Too",
  'Атака +#1%. После победы над врагом герой лечится на #2% атаки.':
    'ATK +#1%. After defeating an enemy the hero heals by #2% of ATK.',
  'Каньон кончается тупиком. В тупике стоит урна.\nКто-то дошёл, посветил и остался доволен.':
    'The canyon comes to a dead end. At the dead end stands a bin.\nSomebody got that far, shone a light into it and went home happy.',
  'Скрестили и забыли': 'Crossed and Forgotten',
  'На чём мы остановились': 'Where Were We',
  'Атака +#2%. После обычной атаки или навыка один из задетых врагов получает ещё удар в #1% атаки.':
    'ATK +#2%. After a Basic Attack or a Skill one of the enemies hit takes another blow of #1% of ATK.',
  'Дуэлянты разошлись пить чай. Мечи продолжают из вежливости.':
    'The duellists have gone off to tea. The swords carry on, out of politeness.',
  'Башня почти упала': 'The Tower Nearly Fell',
  'Ещё держится': 'Still Holding',
  'Урон обычной атаки и навыка +#1%.': 'DMG of Basic Attack and Skill +#1%.',
  'Строители ушли за последним кирпичом в прошлом веке.\nБашня ждёт и немного горит.':
    'The builders went to fetch the last brick a century ago.\nThe tower is waiting, and burning a little.',
})
