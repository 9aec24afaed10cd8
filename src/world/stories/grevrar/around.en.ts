// The English of around.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers English for the people and objects that can be looked at or spoken to around Baitre.
// Keys are whole Russian sentences, so guillemets, colons and final stops are part of the match.
// Several entries describe one place at different times, such as the lake with its fish gone and
// then back, or the cellar door buried and then no cellar at all, and each needs its own key.
// Numbers must agree across files: twenty-three cabbages less the three that joined the army
// leaves twenty, which is also the count and shortfall given in jobs.en.ts. Values with quoted
// signs use single quotes outside, so apostrophes inside them are escaped.
addEnDict({
  'Сторожу замок. Было семь башен, осталось три. Считаю каждый вечер, уходит всё меньше времени.':
    'I guard the castle. There were seven towers, there are three. I count them every evening. It takes less and less time.',
  'Гремит ровно в полдень. Я по нему суп ставлю.': 'The bang comes at noon sharp. I put my soup on by it.',
  'Так это маг? В шляпе? А я третий год пишу жалобы на погоду!':
    "So it was a mage? In a hat? I've been sending complaints about the weather for three years!",
  'Подвал встал и ушёл. У него были ноги. В должности про подвал ничего не сказано.':
    "The cellar got up and left. It had legs. There's nothing about cellars in my contract.",
  'Дверь в подвал завалена. Круглая железная крыша рядом тёплая и вздыхает ровно, как спящий.':
    'The cellar door is buried. The round iron roof beside it is warm, and sighs as evenly as somebody asleep.',
  'Подвала больше нет. Есть груда камней в форме того, кто проспал.':
    'There is no cellar any more. There is a heap of stones, in the shape of somebody who overslept.',
  'Рыба ушла, когда вода испортилась. Остались те, кто ел рыбу. Сидим, смотрим друг на друга.':
    'The fish left when the water went bad. Whoever ate the fish stayed. We sit and look at each other.',
  'На что ловлю? На расстояние.': 'What do I use for bait? Distance.',
  'Вода чистая, рыба вернулась, и вся плачет. Говорят, от благодарности.':
    "The water's clean, the fish are back, and every one of them is crying. From gratitude, I'm told.",
  'Лодка. На борту следы зубов и надпись: «Сдаётся. Дно отдельно».':
    'A boat. There are tooth marks on its side, and a notice: "For hire. Bottom extra."',
  'Железная клетка стоит в воде. Внутри подушка и колокольчик для обслуживания.':
    'An iron cage stands in the water. Inside are a cushion and a bell for service.',
  'Кольцо, на котором держалась клетка. В чистой воде вокруг него плавает одна очень довольная рыба.':
    'The ring that held the cage. One very contented fish swims round it in the clean water.',
  'Колодец желаний. Внизу блестят монеты, рядом с ними лежит гоблин и загадывает то, что бросили.':
    'A wishing well. Coins glitter at the bottom, and beside them lies a goblin, wishing for whatever is thrown in.',
  'Карта верная. Лес неправильный. Я ему об этом уже сказал.': "The map's right. It's the forest that's wrong. I've told it so.",
  'Выход вон там? Нет, спасибо. Туда все ходят.': "The way out's over there? No, thanks. Everybody goes that way.",
  'Ящик с надписью «Недоделанные». Из него вежливо просят закрыть крышку: дует.':
    'A box marked "Unfinished". A voice inside politely asks you to shut the lid: there\'s a draught.',
  'Двадцать кочанов. Вчера было двадцать три. Трое пошли служить, и я ими горжусь.':
    "Twenty cabbages. Yesterday there were twenty-three. Three have joined the army, and I'm proud of them.",
  'С капустой надо строго. Посмотришь в сторону, а она уже на заборе.':
    "You have to be strict with cabbages. Look away for a moment and they're on the fence.",
  'Кто поставил их по росту? Они теперь здороваются хором. Верните того человека с папкой!':
    'Who sorted them by height? They say good morning in chorus now. Bring back that man with the folder!',
  'Пугало в старой броне. На груди вмятина и подпись: «От Рагепло, с благодарностью за приём».':
    'A scarecrow in old armour. It has a dent in its chest, signed: "From Rageplo, with thanks for your hospitality."',
  'Диван на четверых. Три места продавлены, четвёртое занято совестью Пугригре. Отряд отдохнул.':
    "A sofa for four. Three seats are worn out, the fourth is taken by Pugrigre's conscience. The squad has rested.",
  'Список долгов Зибек. Первая строка: «Бумага для этого списка».':
    'The list of Zibek\'s debts. First line: "Paper for this list."',
  'Последняя строка списка: «См. стену».': 'The last line of the list: "See wall."',
  'Наблюдаю за отрядом в естественной среде. Среда просит её вывести.':
    'I am observing the squad in its natural habitat. The habitat is asking to be let out.',
  'Промежуточный итог: три взрыва, два обморока, один ужин. Ужин вошёл в обе графы.':
    'Interim result: three explosions, two faints, one dinner. The dinner was entered under both.',
  'В данных есть странность. Они падают, но никогда не на пол. Проверяю пол.':
    'There is something odd in the data. They fall, but never onto the floor. I am checking the floor.',
  'Бочка с надписью «Стража». Внутри сухо, есть табурет и смотровая щель на две трети жабы.':
    'A barrel marked "Guard". Inside it is dry, with a stool and a slit that shows two thirds of a toad.',
})
