// The English of zebrath.ts.
import { addEnDict } from '../../english/record.ts'

// Supplies English for a set of Russian strings with one addEnDict call, run as an effect of
// importing the module. Terms are translated afresh inside every sentence rather than looked up,
// so names must be kept in step by hand: Ether Code has its own entry and recurs in the effect of
// Weather Fixed, and Cobweb appears in the effects of two entries, Cobweb in the Stalls and The
// Gramophone Looked Round. Renaming one place leaves the others as they were. The first Cobweb
// effect also shows that marks need not start at #1: it reads #2, #3, #4, #1, #5 in both
// languages.
addEnDict({
  'Эфирный код': 'Ether Code',
  'Просто надо подождать': 'You Only Have to Wait',
  'Паутина в партере': 'Cobweb in the Stalls',
  'Урон +#2%. После атаки скорость +#3%, до #4 раз, а задетых врагов опутывает Паутинка: #1% атаки на #5 ход.':
    'DMG +#2%. After an attack SPD is +#3%, up to #4 times, and enemies hit are caught in a Cobweb: #1% of ATK for #5 turn.',
  'Опера не дописана, зрители не разошлись.\nФлихуси держит их за нитки и делает вид, что за программки.':
    'The opera is unfinished and the audience has not left.\nFlyhusi holds them by threads and pretends that they are programmes.',
  'Погода исправлена': 'Weather Fixed',
  'Шанс эффекта +#1%. После действия ставит одному врагу Эфирный код (базовый шанс #2%): получаемый урон +#3% на 1 ход. При #4 ослаблениях цели шанс крита +#5%.':
    'Effect Hit +#1%. After an action one enemy gets the Ether Code (#2% base chance): DMG taken +#3% for 1 turn. With #4 debuffs on the target CRIT Rate is +#5%.',
  'Скофиблак исправила погоду. Было «ясно», стало «интересно».\nЗонты не поддерживаются.':
    'Skofyblak fixed the weather. It was "clear", now it is "interesting".\nUmbrellas are not supported.',
  'Нить длиной в смену': 'A Thread as Long as a Shift',
  'Смеяться позже': 'Laugh Later',
  'Шанс эффекта +#1%, элк. урон +#3%. Взрывы Хаоса и полярности сильнее на #2%.':
    'Effect Hit +#1%, Electric DMG +#3%. Chaos and Polarity Bursts are #2% stronger.',
  'Гладрин привязала конец дня к своему столу, чтобы не ушёл раньше неё.\nДень дёргает.':
    'Gladryn tied the end of the day to her desk, so that it would not leave before her.\nThe day is tugging.',
  'Чёрная дыра, коллега': 'A Black Hole, Colleague',
  'Кадр без дна': 'A Frame without a Bottom',
  'Урон +#1% по врагам с ослаблением. Во время навыка шанс эффекта +#2%, атака +#3%.':
    'DMG +#1% against enemies with a debuff. During the Skill Effect Hit is +#2% and ATK +#3%.',
  'Лаблун рисовал точку и увлёкся.\nТеперь все его кадры немного наклонены к ней.':
    'Lablun was drawing a dot and got carried away.\nAll his frames lean towards it a little now.',
  'Колба без очереди': 'The Flask without a Queue',
  'Взбалтывать молча': 'Shake, Say Nothing',
  'Шанс эффекта +#1%. После абсолютной техники период. урон +#2% на #3 хода. Враг, павший с таким эффектом героя, даёт #4 энергии.':
    "Effect Hit +#1%. After the Ultimate DoT DMG is +#2% for #3 turns. An enemy that falls with the hero's DoT gives #4 Energy.",
  'Кайскин разлила по колбам вечера без гостей, чтобы ими можно было поделиться.\nОчереди нет. Она так и задумала.':
    'Kaiskyn bottled evenings without guests, so that they could be shared.\nThere is no queue. That was the idea.',
  'Громче стены': 'Louder than the Wall',
  'Урон +#1%. Герой начинает бой с #2 энергии сверх своей.': 'DMG +#1%. The hero starts the battle with #2 extra Energy.',
  'Стена Мабрески подпела. Сначала басом, потом кирпичом.': 'The wall of Mabreska sang along. First in bass, then in bricks.',
  'Слух по полной цене': 'A Rumour at Full Price',
  'Доставка отдельно': 'Delivery Extra',
  'Шанс эффекта +#1%, период. урон +#2%.': 'Effect Hit +#1%, DoT DMG +#2%.',
  'Половина правды бесплатно, вторая подорожала, пока вы слушали первую.':
    'Half of the truth is free; the other half went up while you listened to the first.',
  'Параграф о бассейне': 'The Paragraph on Pools',
  'Утка по уставу': 'Regulation Duck',
  'Шанс эффекта +#1%. После атаки каждый задетый враг с базовым шансом #2% получает на #3% больше урона #4 хода.':
    'Effect Hit +#1%. After an attack each enemy hit has a #2% base chance to take #3% more DMG for #4 turns.',
  '«Параграф семь: в бассейн не бегать, уткой не командовать».\nДрахубрем написала его, сидя в бассейне.':
    '"Paragraph seven: no running into the pool, no giving orders to the duck."\nDrahubrem wrote it sitting in the pool.',
  'Монтаж без пожарных': 'Cut without Firemen',
  'Ведро вырезано': 'The Bucket Was Cut',
  'Эффект пробития +#1%. Атака по пробитому врагу даёт #2 энергии, до #3 раз за ход.':
    'Break Effect +#1%. Attacking a broken enemy gives #2 Energy, up to #3 times a turn.',
  'Из трёх часов эфира Плагил оставила минуту, где горит только шляпа.\nЗрители просят режиссёрскую версию.':
    'Of three hours on air Plagyl kept the minute in which only the hat is burning.\nViewers ask for the full version.',
  'Сундук под залог': 'Chest on Deposit',
  'Сегодня за счёт заведения': 'On the House Today',
  'Атака +#1%. Навык или абсолютная техника: задетые враги получают на #2% больше урона 2 хода, герой #3 энергии.':
    'ATK +#1%. Skill or Ultimate: enemies hit take #2% more DMG for 2 turns, and the hero gains #3 Energy.',
  'Внутри монеты, счёт за монеты и кот, который их сторожил.\nКота Гамагын вернула первым.':
    'Inside are coins, an invoice for the coins and the cat that guarded them.\nGamagyn returned the cat first.',
  'Очки на открытой книге': 'Glasses on an Open Book',
  'Дочитаю завтра': "I'll Finish It Tomorrow",
  'Урон +#1% за каждое ослабление цели, до #2.': 'DMG +#1% for each debuff of the target, up to #2.',
  'Кто-то поправил ей подушку и дочитал главу вслух.\nКонец хороший, пусть поспит.':
    'Somebody straightened her pillow and read the chapter out to the end.\nIt ends well. Let her sleep.',
  'Граммофон обернулся': 'The Gramophone Looked Round',
  'Вот теперь падайте': 'Now You May Fall',
  'Эффект пробития +#1%. Урон +#2% по врагам с Шоком, Порывом ветра или Паутинкой.':
    'Break Effect +#1%. DMG +#2% against enemies with Shock, Wind Shear or a Cobweb.',
  'Граммофон молчит ровно столько, сколько нужно, чтобы обернуться.':
    'The gramophone stays silent just long enough to turn round.',
  'Лицо между кулис': 'A Face in the Wings',
  'Кролика не будет': 'No Rabbit Today',
  'Шанс эффекта +#4%. Каждое ослабление, наложенное героем, даёт урон +#1%, до #2 раз, на #3 хода.':
    'Effect Hit +#4%. Each debuff the hero inflicts gives DMG +#1%, up to #2 times, for #3 turns.',
  'Фокусник пропал, фокус остался и улыбается.': 'The conjurer has vanished. The trick has stayed and is smiling.',
  'Дырка от звезды': 'The Hole Where a Star Was',
  'Вещи не терять': 'Keep Your Belongings',
  'В начале боя шанс эффекта +#1% на #2 хода.': 'At the start of battle Effect Hit is +#1% for #2 turns.',
  'Звезду вынули, чтобы протереть, и не нашли, куда вставить.':
    'The star was taken out for dusting, and then nobody could find where it went.',
})
