// The English of glaiqua.ts.
import { addEnDict } from '../../english/record.ts'

// Pairs the Russian texts of the defensive cones, those of shields, cocoons and DEF, with their
// English and passes them on in a single call at load time. Entries follow the cones one after
// another, mostly four to a cone, but nothing may be read from the position: 'Tomorrow It Had
// Healed' is followed directly by its description, with no passive title between them. To find the
// pair of a text, search for the Russian wording, not for the place in a group.
addEnDict({
  'Идеальная вмятина': 'The Perfect Dent',
  'Ещё одну слева': 'Another on the Left',
  'Защита +#1%. Каждая единица Восторга повышает урон отряда на #2%. Когда Прикрытие кончается, союзники получают щит на 2 хода: #3% защиты и прибавка от уровня.':
    "DEF +#1%. Each point of Ecstasy raises the party's DMG by #2%. When Cover ends, allies gain a shield for 2 turns: #3% of DEF, and more by level.",
  'Рагепло измерила её, обвела мелом и попросила автограф.\nКапуста расписалась.':
    'Rageplo measured it, ringed it with chalk and asked for an autograph.\nThe cabbage signed.',
  'Чудо по договору': 'Miracle under Contract',
  'Мелким шрифтом': 'In Small Print',
  'Защита +#1%. Коконы героя прочнее на #2%. Союзник, чей кокон лопнул, наносит на #3% больше урона 2 хода.':
    "DEF +#1%. The hero's cocoons are #2% stronger. An ally whose cocoon burst deals #3% more DMG for 2 turns.",
  'Трое в сером принесли договор, четвёртый коробку вместо головы.\nШожим прочла всё. Коробка поставлена вверх ногами.':
    'Three in grey brought the contract, the fourth a box in place of a head.\nShozhim read it all. The box was upside down.',
  'Завтра уже зажило': 'Tomorrow It Had Healed',
  'Макс. HP +#1%, восстановление энергии +#4%. С каждой волной союзники лечатся на #3% потерянных HP. Раны героя дают отряду урон +#2% на #5 хода.':
    "Max HP +#1%, Energy Regen +#4%. With every wave allies regain #3% of lost HP. The hero's wounds give the party DMG +#2% for #5 turns.",
  'Немок наложила повязку до удара. Потом вежливо подождала удара.':
    'Nemok put on the bandage before the blow. Then she politely waited for the blow.',
  'Постою ещё минуту': "I'll Stand Another Minute",
  'Носом дышим': 'Breathe through the Nose',
  'Защита +#2%. Враги выбирают героя в #1 раза чаще. Полученный удар даёт защиту ещё +#3% на 1 ход.':
    'DEF +#2%. Enemies choose the hero #1 times as often. A blow taken gives another +#3% of DEF for 1 turn.',
  'Трикешал обещал стоять, пока не распустится цветок.\nЦветок не спешит: с ним наконец разговаривают.':
    'Trikeshal promised to stand there until the flower opened.\nThe flower is in no hurry: at last somebody talks to it.',
  'Кристалл с характером': 'A Crystal with a Temper',
  'Не трогать руками': 'Do Not Touch',
  'Защита +#1%. Раненный без щита герой получает щит в #2% макс. HP на #3 хода, повторно через #4 хода. Под щитом урон по нему −#5%.':
    'DEF +#1%. Wounded without a shield, the hero gains one of #2% of Max HP for #3 turns, again after #4 turns. Under a shield DMG taken is −#5%.',
  'Кайскин спросила, сколько в нём граней. Он обиделся и добавил ещё одну.':
    'Kaiskyn asked how many faces it had. It took offence and added another.',
  'Самый первый снимок': 'The Very First Picture',
  'Дубль ноль': 'Take Zero',
  'Защита +#1%. Сопр. урону всех союзников +#2%.': "DEF +#1%. All allies' DMG RES +#2%.",
  'На снимке лёд, рука и чей-то голос: «Живая!»\nГолос на фотографии не виден, но Дашас его узнаёт.':
    "The picture shows ice, a hand and somebody's voice: \"She's alive!\"\nA voice can't be seen in a photograph, but Dashas recognises it.",
  'В курсе всех планет': 'Up to Date on Planets',
  'Горячая новость': 'Hot News',
  'Защита +#1%. Ударивший героя враг с базовым шансом #2% загорается: #3% защиты за ход, #4 хода.':
    'DEF +#1%. An enemy that strikes the hero has a #2% base chance to burn: #3% of DEF a turn for #4 turns.',
  'Она знает, что носят в Мабреске: шапки. Что носят в Бригевро: уголь.\nВ следующем сезоне обещают уголь в шапках.':
    'She knows what is worn in Mabreska: hats. In Brigevro: coal.\nNext season is said to bring coal in hats.',
  'Три шарфа Тиже': 'Three Tizhe Scarves',
  'Шею закрыть': 'Cover Your Neck',
  'Защита +#2%. Враги выбирают героя в #1 раза чаще.': 'DEF +#2%. Enemies choose the hero #1 times as often.',
  'Один шарф связал Трикешал, второй починила Брокефас, третий Байфам носит там, где не спросят.':
    'Trikeshal knitted one scarf, Brokefas repaired another, and Baifam wears the third where nobody asks.',
  'Клавиши за щитом': 'Keys behind a Shield',
  'Соло вполсилы': 'A Restrained Solo',
  'Защита +#1%. Урон +#2% за каждого союзника под щитом.': 'DEF +#1%. DMG +#2% for each shielded ally.',
  'Пианист играл под обстрелом аплодисментов.\nКрылья выдали на бис.':
    'The pianist played under a bombardment of applause.\nThe wings were handed out for the encore.',
  'Подушка в полёте': 'A Pillow in Flight',
  'Не дуть': "Don't Blow",
  'Защита +#1%. Союзники под щитом наносят на #2% больше урона.': 'DEF +#1%. Shielded allies deal #2% more DMG.',
  'Пузырь летит туда, где тихо. Уже третий раз возвращается в спальный вагон.':
    'The bubble flies to wherever it is quiet. It has come back to the sleeping car three times.',
  'Дневник с розовым значком': 'Diary with a Pink Badge',
  'Дорогой дневник': 'Dear Diary',
  'Защита +#1%. Первый удар абсолютной техники по каждому врагу добавляет #2% защиты к урону.':
    "DEF +#1%. The Ultimate's first blow on each enemy adds #2% of DEF to its DMG.",
  '«Сегодня меня ударили двенадцать раз. Один раз понравилось».': '"Today I was hit twelve times. One of them was nice."',
  'Передаём тишину': 'We Now Broadcast Silence',
  'Ответы не читаются': 'Replies Are Not Read',
  'В начале боя союзники лечатся на #1% потерянных HP, а урон по ним −#2% на #3 хода.':
    'At the start of battle allies regain #1% of lost HP and take #2% less DMG for #3 turns.',
  'Громкоговоритель попросил выключить свет и не бояться.\nВегикс выключила первое.':
    'The loudspeaker asked people to put out the lights and not to be afraid.\nVegyx did the former.',
  'Паутина с глазами': 'The Web with Eyes',
  'Мягкая мебель': 'Soft Furnishings',
  'Защита +#1%. Каждые #2 защиты повышают урон на #3%, не больше чем на #4%.':
    'DEF +#1%. Every #2 DEF raise DMG by #3%, by #4% at most.',
  'Кто-то ушастый сплёл её на зиму и теперь не помнит, где выход.\nВыглядит так, будто ждёт гостей.':
    'Somebody with ears wove it for the winter and has forgotten where the exit is.\nIt looks as if they were expecting guests.',
  'Рюкзак участника': "A Participant's Backpack",
  'Всё своё с собой': 'Everything I Own',
  'Защита +#1%. В начале боя союзник с наименьшей энергией получает #2 энергии.':
    'DEF +#1%. At the start of battle the ally with the least Energy gains #2 Energy.',
  'Плакат, шнурок, бутерброд, запасной бутерброд.\nБейдж лежит на самом дне, поэтому пускают сразу.':
    'A poster, a lanyard, a sandwich, a spare sandwich.\nThe badge is at the very bottom, so they wave you through.',
  'Лето за пазухой': 'Summer under the Coat',
  'Греет изнутри': 'Warm from Within',
  'Защита +#1%. При HP не больше #2% защита ещё +#3%.': 'DEF +#1%. At #2% HP or less another +#3% of DEF.',
  'Внутри застыло лето. Просится гулять, но слушается.':
    'There is a summer trapped inside. It keeps asking to go out and play, but does as it is told.',
})
