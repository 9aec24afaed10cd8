// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Борт «Немедленно сядьте»': 'Call sign "Land at Once"',
  'Гретакс Рупагар, Комиссия по полётам': 'Grethax Rupagar, the Flight Commission',
  'Гретакс Рупагар, примерно сто метров над ним': 'Grethax Rupagar, about a hundred metres above it',
  'Лучший пилот небесного города. За ней шесть красных сигналов, и права у неё отберут, как только она приземлится. Приказ подписан четыре года назад; с тех пор она заходит в гости через окно, а на землю ставит не больше одной ноги.\nСнимает с крыш детских змеев, обгоняет почту и каждый вечер смотрит туда, где кончаются фонари.':
    "The best pilot in the sky city. She has run six red lights and will lose her licence the moment she lands. The order was signed four years ago. Ever since, she has paid her calls by the window and kept at least one foot off the ground.\nShe gets children's kites off roofs, overtakes the mail, and spends every dusk looking at the place where the lamps run out.",
  'Вы знаете, с какой скоростью летели?': 'Do you know how fast you were going?',
  'Нет! Стрелка отвалилась на втором круге! Правда здорово?': "No! The needle came off on the second lap! Isn't that great?",
  'Пыталась вручить ей штраф. Меня прокатили. Добрым делом не считается, но я бы ещё.':
    "Tried to hand her a fine. Was taken for a spin. Doesn't count as a good deed but I'd go again.",
  'Вы чего-нибудь боитесь?': "Is there anything you're afraid of?",
  'Лестниц. Идёшь, идёшь, а она не взлетает.': 'Stairs. You go up and up, and they never take off.',
  'Пульс сто пятьдесят. В полёте шестьдесят. Прописала не садиться.':
    'Pulse a hundred and fifty. In the air, sixty. Prescribed staying up.',
  'Сигналы, как она их понимает': 'Signals, as She Reads Them',
  '~Зелёный: подлизывается.\n~Жёлтый: сомневается во мне.\n~Красный: сам виноват.\n~Мигающий: ну вот, другое дело, подмигнул!\n~Белый, ручной, с крыши: ребёнок. Стоять намертво.':
    "~Green: sucking up.\n~Amber: doubts me.\n~Red: brought it on itself.\n~Flashing: a wink! That's more like it!\n~White, hand-held, from a roof: a child. Stop dead.",
  '#Про первый красный\nДа я и не собиралась, я везла торт, свадебный, в пять этажей, и тащилась как баржа, и тут мимо вверх идёт змей, оранжевый, с бантом, красиво так идёт, а за ним нитка, а на нитке мальчик! Не отпускает, понимаешь, ему велели не отпускать! И светофор мне: стой. Это он мне! Я ручку на себя, торт набок, под мостом, между простынями, бельевую верёвку на винт, подныриваю, а он как раз разжал.\nПять этажей бисквита. Ни царапины. Невеста, говорят, до сих пор меня ищет, а змея он мне подарил.':
    "#About the First Red\nI wasn't even going to, I was carrying a cake, a wedding cake, five storeys, crawling along like a barge, and up past me goes this kite, orange, with a bow, lovely climb, and after the kite comes string, and on the string there's a boy! Not letting go, see, he'd been told not to let go! And the signal says stop. To me! So it's stick back, cake sideways, under the bridge, through the sheets, washing line round the prop, I duck in below him and that's when his fingers give.\nFive storeys of sponge. Not a scratch. They say the bride's still looking for me, but he let me keep the kite.",
  '#Про гонку\nТайпло говорит: проиграй разок, ставки один к тридцати, купим тебе мотор, и я согласилась, честное слово, я всю ночь тренировалась отставать! Старт, я считаю до десяти, пью чай, трогаюсь, лечу задом наперёд, осматриваю достопримечательности, и тут последний, самый дохлый ялик мигает мне фонарём. Проходите, мол, бабушка.\nДальше не помню. Помню ленточку на шее.\nПодлетаю к Тайпло, хоть за борт прыгай, а она считает выигрыш. Она на меня ставила! А ялику заплатила, чтобы мигнул!':
    "#About the Race\nTaiplo says lose one, just one, it's thirty to one and we'll buy you an engine, and I said yes, I swear, I was up all night practising falling behind! So the flag drops, I count ten, I have some tea, I pull out, I'm flying backwards, I'm seeing the sights, and then the last skiff, the sorriest old tub in the field, dips its lamp at me. After you, granny.\nNext bit's a blank. I remember tape round my neck.\nI fly over to Taiplo ready to jump overboard, and she's counting her winnings. She'd bet on me! And paid the tub to dip its lamp!",
  '#Про шестой\nНа Верфи стоял светофор, старый, с треснутым стеклом, и всем давал зелёный, а мне красный, всегда, хоть ночью, хоть в пустом небе, и я с ним три года ругалась, язык показывала, один раз пролетела вверх ногами. А потом подлетаю, а он не горит. Никакой. Я круг, другой, кричу: эй, ты чего?\nА там будка внизу, и в будке выносят стул. Сторож, оказывается, вручную переключал. Он с моим отцом летал. Ждал каждый вечер, чтобы я хоть притормозила и он посмотрел, цела ли.\nЯ там теперь стою. Минуту. Сзади гудят, а я стою.':
    "#About the Sixth\nThere was this signal at the Yard, old thing, cracked glass, gave everybody green and me red, always, middle of the night, empty sky, and I fought with it three years, stuck my tongue out, went past it upside down once. And then one day I come up and it's dark. No colour at all. I go round, I go round again, I yell hey, what's the matter with you?\nAnd there's a hut underneath, and they're carrying a chair out of it. The watchman had been working it by hand. He used to fly with my father. Sat up every night so I'd slow down enough for him to see I was in one piece.\nI stop there now. One minute. They hoot behind me, and I stay stopped.",
  '#Про последний фонарь\nЯ до него долетала. Никому не говори. Он маленький, на ржавой штанге, а за ним ничего, даже ветра, и бак был полный, и никто не смотрел. Я руку туда высунула. Рука как рука.\nИ вот вишу. И думаю: ну, давай. А потом оглянулась, дура, а город весь вот такой, с ладонь, тёплый, и от него ко мне фонари, один за другим, один за другим. Как нитка.\nТак вот оно что, думаю. Вот я кто. С бантом.\nЯ полечу, ты не думай. Мне только надо, чтобы кто-нибудь держал и не отпускал. Ты как, не занят{|а}?':
    "#About the Last Lamp\nI've been out to it. Don't tell. It's a little thing on a rusty pole, and past it there's nothing, not even wind, and I had a full tank and nobody was looking. I stuck my hand out there. Just a hand.\nSo I'm hanging there. Thinking, well, go on. And then like an idiot I look back, and there's the whole city, this big, size of your palm, all warm, and the lamps coming out from it to me, one after another after another. Like string.\nOh, I thought. So that's what I am. With a bow on.\nI will go, don't you worry. I only need someone to hold on and not let go. You busy at all?",
  'Ваглол! Прыгай, я не паркуюсь! Да не бойся, тут всего метра три!':
    "Vaglol! Jump in, I don't park! Oh, come on, it's barely three metres!",
  'А я тебя уже два раза обогнала, пока ты здоровал{ся|ась}!': "I've lapped you twice since you started saying hello!",
  'Увидимся там! Где — не знаю, но я буду первая!': "See you there! No idea where, but I'll be first!",
  'Клею змеев. Единственные, кому я разрешаю лететь выше меня.':
    "I make kites. They're the only ones allowed to fly higher than me.",
  'Знак «Тупик». Ты меня даже не знаешь, а уже обзываешься!':
    'The sign that says "Slow". You\'ve never even met me and you\'re calling me names!',
  'С тобой я лечу процентов на десять тише. Чтобы подольше.': 'With you aboard I fly about ten per cent slower. Makes it last.',
  'Такая махина, и ни разу не свернул! Ему кто-нибудь говорил, что можно?':
    "All that engine and it's never once swerved! Has anybody told it that it can?",
  'Смотри туда, куда хочешь попасть. Будешь смотреть на столб — попадёшь в столб.':
    "Look where you want to end up. Look at the post and you'll get the post.",
  'О Тайпло': 'About Taiplo',
  'Она рулит деньгами, я всем остальным. В повороты она входит страшнее.':
    "She steers the money and I steer the rest. Her cornering's scarier.",
  'Дала мне хлебнуть своего кофе. Я залила остаток в бак. Новый рекорд круга!':
    'She gave me a sip of her coffee. I put the rest in the tank. New lap record!',
  'От винта!': 'Clear the prop!',
  'Попутный! Ловите, пока дует!': "Tailwind! Grab it while it's blowing!",
  'Красный? Тебе идёт! Посторонись!': 'Red, are you? Suits you! Coming through!',
  'Я не рано, это вы поздно!': "I'm not early, you're late!",
  'Подрезал! Все видели?': 'He cut me up! Did you all see that?',
  'Это не посадка... не считается...': "That's not a landing... doesn't count...",
  'Ухожу на второй круг!': 'Going round again!',
  'Финиш! А чего так близко?': 'Finish! Who put it so close?',
})
