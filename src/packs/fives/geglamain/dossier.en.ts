// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The Russian text is the lookup key, so it must match its source to the letter, including line
// breaks, a leading '~' or '#', and the unresolved pair in 'последн{им|ей}', which English does
// not need. A key that differs by one sign no longer belongs to its text. Keep the markers and the
// number of lines in the translation as well: '#' opens a titled story and '~' each item of a
// list. She tells everything by denying it, so the negations carry the meaning, and the story of
// the debt works because its last lines drop them.
addEnDict({
  'Гегламайн (вычеркнуто)': 'Geglamain (struck out)',
  'Не она': 'Someone Else',
  'Гретакс Рупагар. В списках не значится': 'Grethax Rupagar. Not on the rolls',
  'Такого дома на этой улице нет': 'There is no such house in that street',
  'Была первым мечом небесного города. Потом её вычеркнули из списков, по всей форме и с подписью, так что теперь её нет. Сама она с этим решением согласна и старается ему соответствовать.\nЕсли ночью на перилах иней, а грабители лежат рядком, то это никто. У неё остался один долг, ученику. После этого она просит забыть её как следует.':
    'Once the first sword of the sky city. Then she was struck off the rolls, in due form and over a signature, so now she does not exist. She agrees with the decision and does her best to live up to it.\nIf there is frost on a railing at night and the robbers are laid out in a row, that was nobody. She has one debt left, to a pupil. After that she asks to be properly forgotten.',
  'Это ведь вы были вчера на мосту?': "That was you on the bridge last night, wasn't it?",
  'Нет. И мост был не тот. И ребёнок выплыл сам. Скажите матери, пусть растирает ему грудь.':
    'No. And it was a different bridge. And the child swam out by himself. Tell the mother to rub his chest.',
  'Допросить не могу: по документам передо мной пустой стул. Стул заиндевел.':
    'Cannot be examined: on paper I am facing an empty chair. The chair has frosted over.',
  'Почему у вас два меча?': 'Why do you carry two swords?',
  'Один. Второй не у меня. Второй — я.': 'One. I do not carry the other. I am it.',
  'Спросил, продаётся ли второй. Кажется, я сделал предложение. Кажется, отказали.':
    'I asked if I could have the second one. I think I may have proposed. I think she said no.',
  'Чего у неё нет': 'What She Does Not Have',
  '~Комнаты за красильней.\n~Кошки, которая туда не приходит.\n~Имени для этой кошки.\n~Вырезок обо всех одиннадцати победах одного генерала. С пометками, где он сутулился.':
    '~A room behind the dyeworks.\n~A cat that does not call there.\n~A name for that cat.\n~Cuttings on all eleven victories of a certain general, marked where he slouched.',
  '#Этого не было у лапшичной\nЯ не хожу туда к закрытию. Старик не ставит на край прилавка миску и не говорит в темноту: «Опять лишнюю сварил». Он не служил у меня в третьей сотне, и я не выносила его с поля.\nВ четверг к нему не пришли пятеро за деньгами. Они не опрокинули котёл. Ничего не блеснуло. Пояса у всех пятерых лопнули от ветхости, одновременно.\nПатруль спросил, кто здесь был. Старик вытянулся, руки по швам, и сказал: «Никого, господин сержант. Лучше никого я в жизни не встречал».\nЛапша не была пересолена. Это не он пересолил.':
    '#This Did Not Happen at the Noodle Stall\nI do not go there at closing time. The old man does not set a bowl at the end of the counter and tell the dark, "Made one too many again." He did not serve in my third company, and I did not carry him off the field.\nOn Thursday five men did not come for his money. They did not tip over his pot. Nothing flashed. All five belts gave way from old age, at the same moment.\nThe patrol asked who had been there. The old man came to attention and said, "Nobody, Sergeant. The finest nobody I ever served under."\nThe noodles were not too salty. It was not he who salted them.',
  '#Этого не было в школе\nЯ не брала учеников. Тем более такого: сонного, с руками как варёная лапша. Он не опаздывал каждый день и не спрашивал, нельзя ли ударить завтра.\nЯ не выгнала его на мороз делать тысячу взмахов. Не забыла о нём, заговорившись. Не выбежала в три часа ночи босиком.\nОн не сидел в сугробе, синий, с поднятым мечом. Не сказал: «Учитель, я делаю первый. Я хочу, чтобы он был хороший».\nЯ не несла его на руках через весь город. И уж конечно, не поняла в ту ночь, что он меня превзойдёт.':
    '#This Did Not Happen at the School\nI did not take pupils. Least of all that one: drowsy, with arms like boiled string. He was not late every day, and did not ask if he might strike tomorrow instead.\nI did not send him out in the frost to make a thousand cuts. I did not get talking and forget him. I did not run out barefoot at three in the morning.\nHe was not sitting in a drift, blue, with his sword raised. He did not say, "Teacher, I am doing the first one. I want it to be good."\nI did not carry him across the whole city. And I certainly did not understand that night that he would surpass me.',
  '#Этого не было в полнолуние\nЯ не заметила, когда перестала заканчиваться. Мне не понравилось. Я не стала от этого быстрее и не начала брать силу у тех, кто стоял рядом, понемногу, как берут со стола чужой хлеб.\nБарабанщица нашей сотни не уснула на марше. Ей не было семнадцать. Она не проспала два года.\nГоворят, на меня донесли. Донос не был написан моим почерком. Я не носила его трижды, потому что дважды он терялся на столе у генерала.\nУ барабанщицы теперь правнуки. Я не знаю, как их зовут. Тави, Лу и маленький Орм.':
    "#This Did Not Happen at the Full Moon\nI did not notice when I stopped coming to an end. I did not enjoy it. It did not make me faster, and I did not start taking strength from those beside me, a little at a time, as one takes another's bread at table.\nOur company's drummer did not fall asleep on the march. She was not seventeen. She did not sleep for two years.\nThey say I was informed on. The letter was not in my hand. I did not have to deliver it three times because twice it went astray on the general's desk.\nThe drummer has great-grandchildren now. I do not know their names. Tavi, Lu and little Orm.",
  '#Долг\nОн подписал, а приговор меня не взял: меч нельзя казнить. Я не очнулась на дне оврага. Не решила, что ему легче думать, будто всё кончено.\nЯ не вижу, как он с тех пор не может ничего решить. Не я этому причиной.\nУ нас принято после урока говорить ученику одно слово, если он всё сделал верно. Я не говорила его ни разу, берегла. В тот день он стоял с кистью, и надо было сказать, а я сказала про лопату.\nЯ не хожу к нему по ночам. Не стою за дверью. Не трушу.\nСлово было «хорошо». Это было. Это единственное, что было.':
    '#The Debt\nHe signed, and the sentence did not take: one cannot execute a sword. I did not wake at the bottom of a ravine. I did not decide he would be easier thinking it over and done.\nI do not see how he has been unable to settle anything since. I am not the cause.\nIn our school, when a pupil has done everything right, the teacher says one word. I had never said it. I was saving it. That day he stood there with the brush, and it was the time, and I said something about a shovel.\nI do not go there at night. I do not stand outside his door. I am not a coward.\nThe word was "Good". That happened. That is the one thing that did.',
  'Мы не знакомы. Постарайтесь, чтобы так и осталось. Локоть выше.': 'We have not met. Try to keep it so. Elbow higher.',
  'Я вас не ждала. Чай остыл не поэтому.': 'I was not waiting for you. That is not why the tea is cold.',
  'Я не ухожу. Для этого надо было прийти.': 'I am not leaving. One would have had to come.',
  'Не смотрю на луну. Каждую ночь, часа по два.': 'Not looking at the moon. Every night, for two hours or so.',
  'Свежий снег. На нём очень трудно отсутствовать.': 'Fresh snow. It is very hard to be absent on.',
  'Когда будете меня забывать, не торопитесь. Можно последн{им|ей}.': 'When you come to forget me, do not rush. You may go last.',
  'Проводник принёс постель в пустое купе и пожелал ему спокойной ночи. Воспитанное существо.':
    'The conductor made up a bed in an empty compartment and wished it good night. A well-bred creature.',
  'Я бы не советовала молчать, когда надо похвалить. Но меня никто не спрашивал.':
    'I would not advise keeping silent when praise is due. But nobody asked me.',
  'Не знаю такого. Он похудел.': 'Never heard of him. He has lost weight.',
  'Ученик ученика мне никто. У этого никого прекрасная кисть и дырявые сапоги.':
    "A pupil's pupil is nothing to me. This nothing has a beautiful wrist and holes in his boots.",
  'Вы никого не видели.': 'You have seen no one.',
  'Это сквозняк.': 'That was a draught.',
  'Не было ни луны, ни вас.': 'There was no moon. There was no you.',
  'Просто похолодало.': 'It has merely turned cold.',
  'Не попали.': 'You missed.',
  'Теперь... всё сходится...': 'Now... the record is right...',
  'Я не вставала.': 'I did not get up.',
  'Они так и лежали.': 'They were like that already.',
})
