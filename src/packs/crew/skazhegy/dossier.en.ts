// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тот, кто приходит за оружием': 'The one who comes for the weapons',
  'Забыта. Там была кузница': 'Forgotten. There was a forge',
  'Мечник Шожам. Раны на нём закрываются, годы не держатся, и память уходит вместе с ними. Раз в год он относит на поле мечей оружие какого-нибудь павшего незнакомца.\nИмён людей не запоминает, имена клинков помнит все. Кроме одного: собственный меч он потерял и не знает, какой из них это был. Треснувший, что у него за спиной, чужой.':
    "Shozham's swordsman. Wounds close on him, years slide off him, and memory goes with them. Once a year he carries the weapon of some fallen stranger to the field of swords.\nHe does not retain people's names, but he knows the name of every blade. All but one: he has lost his own sword and cannot tell which it was. The cracked one on his back is someone else's.",
  'Сколько вам лет?': 'How old are you?',
  'Четыреста шесть мечей. До того я не считал. Чем ты пишешь? Как его зовут?':
    'Four hundred and six swords. Before that I did not count. What is that you write with? What is it called?',
  'Карандаш теперь зовут Огрызок. Он с ним здоровается.': 'The pencil is now called Stub. He says good morning to it.',
  'Вам больно, когда вы себя раните?': 'Does it hurt when you wound yourself?',
  'Да. Хорошо, что спросили. Я думал, это у всех так, всё время.':
    'Yes. It is good that you ask. I had thought it was so for everyone, all the time.',
  'После этого вопроса он молчал два дня. На день меньше обычного.':
    'After this question he was silent for two days. One fewer than usual.',
  'Обычай поля мечей': 'The Custom of the Field of Swords',
  '~Неси остриём назад.\n~Не чисти: зазубрины принадлежат ему.\n~Ставь рядом с тем, против кого он бился. Им есть о чём помолчать.\n~Назови имя вслух. Уходя, не считай.':
    '~Carry it point backwards.\n~Do not clean it. The notches are its own.\n~Set it beside the one it fought. They have much to be silent about.\n~Say the name aloud. As you leave, do not count.',
  '#Меч по имени Подожди\nЛежал у брода, под мальчиком в большом шлеме. Мальчик ещё дышал. Я спросил, как зовут меч. Он сказал: «Подожди». Я ждал. Взошла луна, он держал меня за рукав и говорил про какую-то козу. К утру перестал. Я нёс меч девяносто дней и поставил на холме, и назвал имя вслух. Много позже женщина с нитями объяснила мне, что это было не имя. Я думал об этом. Всё равно имя. Я ведь подождал.':
    '#A Sword Named Wait\nIt lay at a ford, under a boy in a large helmet. The boy was still breathing. I asked what the sword was called. He said, "Wait." I waited. The moon rose, and he held my sleeve and talked about some goat. Toward morning he stopped. I carried the sword ninety days and set it on the hill and said the name aloud. Long after, the woman with the threads explained to me that it had not been a name. I have thought about this. It is a name all the same. I did wait.',
  '#Меч по имени Гроза Царей\nЯ шёл за ним шесть лет. Он взял девять городов. Нашёл в деревне: старуха рубила им капусту. Я сказал, что хозяин его мёртв и мечу пора на поле. Она сказала: «Осенью, как заквасим». Я остался до осени. Чинил забор. Потом надо было щепать лучину, потом резать пирог на свадьбе. Я смотрел на лезвие. Оно было тупое и совершенно счастливое. В тот год я отнёс на поле кочергу. Никто из мечей не возразил.':
    '#A Sword Named Bane of Kings\nI followed it six years. It had taken nine cities. I found it in a village, where an old woman was chopping cabbage with it. I said that its master was dead and it was time it came to the field. She said, "In autumn, when the pickling\'s done." I stayed till autumn. I mended the fence. Then there was kindling to split, and then a wedding pie to cut. I looked at the blade. It was blunt and entirely happy. That year I carried a poker to the field. None of the swords objected.',
  '#Меч без имени, треснувший\nЕго хозяин убил меня трижды за один вечер. Хороший был боец. На четвёртый раз меч треснул, и человек сел рядом, потому что устал. Мы выпили его воду. Я спросил имя меча. Он сказал: не придумал ещё, всё казалось, успею. Рана у него была одна, небольшая. Безымянных поле не принимает. Назвать чужой меч я не вправе. Ношу. Когда я режу руку, трещины зеленеют, как трава у той дороги. Думаю, он подбирает слово.':
    "#A Sword with No Name, Cracked\nIts master killed me three times in one evening. He was a good fighter. The fourth time the sword cracked, and the man sat down beside me because he was tired. We drank his water. I asked the sword's name. He said he had not thought of one yet, there had always seemed to be time. He had one wound, not large. The field does not take the nameless. I have no right to name another man's sword. So I carry it. When I cut my hand the cracks turn green, like the grass by that road. I think it is choosing a word.",
  '#Мой\nПомню только вес. И что рукоять обматывала женщина, красным шнуром, и смеялась, и назвала его так же, как звала меня. Значит, найду меч — узнаю и это.\nЯ брал в руку каждый на поле. Каждый год заново. Недавно уснул там, и девочка с ушами на ободке пришла за мной, и растолкала, и крикнула: «Скажеги, поехали домой, суп стынет». Я встал и пошёл. Уже в дверях понял, что откликнулся. Имя не то. Но вес похож.':
    '#Mine\nI remember only the weight. And that a woman bound the hilt with red cord, and laughed, and called it what she called me. So when I find the sword, I shall know that too.\nI have taken every one in the field into my hand. Each year, over again. Not long ago I fell asleep there, and the girl with the ears on her headband came for me and shook me and shouted, "Skazhegy, home time, the soup\'s getting cold." I rose and went. At the door I understood that I had answered to it. It is not the name. But the weight is like.',
  'Бита. Как её зовут? Ничья... Хорошее имя. Своё можешь не говорить.':
    "A bat. What is it called? Nobody's... A good name. You need not tell me yours.",
  'Здравствуй, Ничья. И ты, кто её носит.': "Greetings, Nobody's. And you who carry it.",
  'Не умирай далеко. Мне потом нести.': 'Do not die far off. I shall have the carrying.',
  'Точу кухонные ножи. У них короткие имена и спокойная жизнь.':
    'I sharpen kitchen knives. They have short names and quiet lives.',
  'Оружие на стенах. Висит и слушает, как едят.': 'Weapons on walls. Hanging there, listening to people eat.',
  'Твоё имя я записал на ножнах. Не потому, что ты оружие. Просто там я не потеряю.':
    'I have written your name on my scabbard. Not because you are a weapon. It is only that there I shall not lose it.',
  'Столько железа, и никого не убило. Я прихожу на это смотреть.':
    'So much iron, and it has killed no one. I come to look at that.',
  'Дай имя тому, что держишь. Тогда труднее бросить.': 'Name what you hold. It is harder then to drop it.',
  'Мальчик с шестью мечами хочет купить седьмой. Я спросил их имена. Он назвал все, с днями рождения. Пусть живёт долго.':
    'The boy with six swords wishes to buy a seventh. I asked their names. He gave them all, with birthdays. May he live long.',
  'О Бигар': 'About Bigar',
  'Его копьё молчит так, будто мы знакомы.': 'His spear is silent as though we had met.',
  'Назовите оружие.': 'Name your weapons.',
  'Плачу вперёд.': 'I pay beforehand.',
  'На поле хватит места всем.': 'There is room in the field for all.',
  'Кровь моя. Не тревожьтесь.': 'The blood is mine. Be easy.',
  'Меч вспомнил.': 'The sword remembers.',
  'Возвращаю долг. Поимённо.': 'I pay my debts. By name.',
  'Хорошая сталь.': 'Good steel.',
  'Неужели... сегодня...': 'Can it be... today...',
  'Нет. Опять не сегодня.': 'No. Again, not today.',
  'Я запомнил. Не вас.': 'I shall remember. Not you.',
})
