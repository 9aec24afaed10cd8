// The English of mast.ts.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Молот, познакомься. Люди, постойте минуту, вас потом.': "Hammer, say hello. People, just a minute, you're next.",
  'Сок горит ровно и без дыма. А вчера из печи вышел олень. Чёрный. Посмотрел на меня, как на вора. Клещи подтвердят.':
    'The sap burns steady, no smoke. And yesterday a deer walked out of the furnace. Black. Gave me the look you give a thief. Ask the tongs.',
  'А вы вор?': 'Are you a thief?',
  'Я мастер. Хотя... Молот, ты что думаешь? Молот думает, что вор.':
    "I'm a craftsman. Although... Hammer, what do you say? Hammer says thief.",
  'Ушёл он в Нижний цех. Света там нет. Луч есть, только смотрит в стену, обиделся.':
    "It went down to the Lower Works. There's no light there. There's a beam, only it's facing the wall. It's sulking.",
  'В цехах становится тихо. Всё, что шипело и скреблось, ушло с дороги.':
    'It goes quiet in the workshops. Whatever hissed and scratched has got out of the way.',
  'Свет проходит цех насквозь и останавливается на рогах. Рога поворачиваются.':
    'The light runs through the whole workshop and stops at a pair of antlers. The antlers turn round.',
  'Олень уходит вверх, прямо сквозь потолок. На полу остаются щепки, и одна из них цветёт.':
    'The deer leaves upwards, straight through the ceiling. On the floor lie splinters, and one of them is in bloom.',
  'Сняла! На снимке лес. Весь снимок лес, а оленя нет.': "Got it! It's a picture of a forest. All forest, and no deer.",
  'Чёрный олень пришёл к кузнице за соком своей мачты. Он возвращается в неё, а Ловос гасит печи.':
    'A black deer has come to the forge for the sap of its mast. It goes back into the tree, and Lovos puts out the furnaces.',
  'Олень стоит у корня и пьёт из жёлоба, по которому сок бежит в печь. Он не спешит. Он у себя дома.':
    "The deer is standing by the root, drinking from the gutter that takes the sap to the furnace. It isn't hurrying. It's at home.",
  'Молот, отойди. Людям сейчас будет не до тебя.': "Hammer, stand aside. These people won't have time for you now.",
  'От оленя остаётся ветка. Она сама дотягивается до корня и прирастает.':
    'A branch is left of the deer. It reaches out to the root by itself and grows back on.',
  'Ему был нужен его сок': 'It only wanted its sap',
  'Чем вы будете топить?': 'What will you burn now?',
  'Знаю. Всю ночь знал. Думал, к утру забуду.': "I know. I knew all night. I hoped I'd forget by morning.",
  'Углём, как дед. Печка против, но она молодая.': "Coal, like my grandfather. The furnace objects, but she's young.",
  'Печи гашу. Молот, не плачь, это окалина. Идите в Комиссию по алхимии, там сок тоже берут. Вёдрами.':
    "I'm putting out the fires. Don't cry, hammer, it's only scale. You'd better see the Alchemy Commission. They take sap, too. By the bucket.",
  'И знак мастера возьмите. Молот за вас поручился.': "And take a master's badge. The hammer has vouched for you.",
  'Докладываю: пост стоит. Пост стоит так хорошо, что пустил корни.':
    'I beg to report: the post is standing. It stands so well that it has taken root.',
  'Сапоги ушли корнями между плит. На погоне распускается листик.':
    'His boots have put down roots between the slabs. On his shoulder strap a leaf is opening.',
  'Вам больно?': 'Does it hurt?',
  'Никак нет. Тянет к свету. По уставу это называется «бдительность».':
    'No, ma\'am. I feel drawn to the light. The charter calls that "vigilance".',
  'Это от тумана, из сада. Кто туда войдёт, выйдет навстречу самому себе. Собаку бы. У мастера Ловос есть, находит даже то, чего не теряли.':
    "It's the fog, from the garden. Whoever walks in there comes out face to face with himself. What you want is a dog. Master Lovos has one, it even finds things nobody lost.",
  'Товрик, к тебе пришли. Расписка: «Собака, одна, думает сама». Вот здесь отпечаток.':
    'Tovrik, visitors for you. Here\'s the receipt: "Dog, one, makes up its own mind." Print goes here.',
  'Товрик ставит лапу. За ним в очередь встаёт второй пёс, с печеньем на носу.':
    'Tovrik puts down his paw. Behind him another dog joins the queue, with a biscuit on its nose.',
  'Это Бокхат. Ничего не находит, зато всегда рад. Берите обоих, расписка на одну.':
    "That's Bokhat. Never finds a thing, but he's always delighted. Take them both, the receipt's for one.",
  'Товрик чует следы. Нажмите G, и он покажет, куда ведёт ближайший. В тумане это единственный способ не ходить кругами.':
    'Tovrik can smell trails. Press G and he will show where the nearest one leads. In the fog that is the only way not to walk in circles.',
  'Три тигля погашены, и туман садится на траву. Под ним стояли те, кто его варил.':
    'The three crucibles are out, and the fog settles on the grass. Under it stood those who were brewing it.',
  'Туман ложится. Становится видно сад, скамейку и тех, кто сидел на ней и мешал в котле.':
    'The fog lies down. Now one can see the garden, a bench, and those who sat on it and stirred the pot.',
  'На котле ярлык: «Сок мачты, выдержанный. Для глубокого сна пациентов. Мастер Глахо».':
    'There is a label on the pot: "Sap of the mast, matured. For the deep sleep of patients. Master Glaho."',
  'Товрик чихает. Бокхат находит палку и приносит её всем по очереди.':
    'Tovrik sneezes. Bokhat finds a stick and brings it to everyone in turn.',
})
