// The English of dossier.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Мотылёк; та, кого не было слышно': 'The Moth; the one nobody heard',
  'Бригевро, сопротивление Калвосс': 'Brigevro, the Kalvoss resistance',
  'Бригевро, Квеклим-VI': 'Brigevro, Queklim VI',
  'Ночной клинок сопротивления Калвосс. Начинала ученицей фонарщика, и коса у неё переделана из шеста, которым зажигают лампы.\nГоворит шёпотом: в шахте от крика бывают обвалы. Знает каждую лампу в Бригевро и пересчитывает их, как другие проверяют пульс. Считает, что дверь наверх надо не просить открыть, а открыть.':
    "Night blade of the Kalvoss resistance. She began as a lamplighter's apprentice, and her scythe is made from the pole that lit the lamps.\nShe whispers, because in a mine a shout can bring the roof down. She knows every lamp in Brigevro and counts them the way other people take a pulse. In her view the door to the surface is not something you ask to have opened. You open it.",
  'Можно погромче?': 'Could you speak up?',
  'Можно поближе.': 'You could come closer.',
  'Спорила с ней, что заставлю крикнуть. Проиграла сапоги. Заходите на чай, я теперь всё время дома.':
    "I bet her I could make her shout. Lost my boots. Do drop in for tea, I'm at home a good deal now.",
  'Откуда за вами бабочки?': 'Why do butterflies follow you?',
  'Мотыльки. Я пахну ламповым маслом. Они думают, я свет. Не говори им.':
    "Moths. I smell of lamp oil. They think I'm a light. Don't tell them.",
  'Великий Мрак тоже намазалась маслом. Прилетела только Вайхо.': 'The Great Gloom put oil on too. All she got was Vaiho.',
  'Знаки фонарщиков': "Lamplighters' Signals",
  '~Мигнуть раз: свои.\n~Два: беги.\n~Три: беги сюда.\n~Прикрыть ладонью и открыть медленно: у фонарщиков для этого нет слова. Но после этого обычно женятся.':
    "~One blink: friend.\n~Two: run.\n~Three: run this way.\n~Cover it with your hand and uncover it slowly: lamplighters have no word for this. But there's usually a wedding.",
  'Тихо. Иди за мной, покажу обход. Первая лампа. Видишь вмятину? Это я. Шесть лет, рогатка. Старый Мирк поймал меня за ухо и бить не стал. Посадил под ней и велел смотреть. Всю ночь. Шла прачка, споткнулась. Шёл забойщик, не нашёл свою дверь. Девочка постояла на краю темноты и не пошла к бабушке. Одиннадцать человек. Утром он спросил: сколько стоит стекло? Я сказала: одиннадцать. Он дал мне шест.':
    "Quiet. Follow me, I'll show you the round. First lamp. See the dent? That's me. Six years old, catapult. Old Mirk caught me by the ear and didn't hit me. He sat me under it and told me to watch. All night. A washerwoman came by and tripped. A miner came by and couldn't find his door. A little girl stood at the edge of the dark and didn't go to her gran's. Eleven people. In the morning he asked: what does a pane of glass cost? I said: eleven. He handed me the pole.",
  'Третья лампа. Пригнись. Здесь я выиграла у Сибе первый спор. Она сказала: мала ещё в Калвосс, вот снимешь у меня с шеи свисток, тогда приходи. И выставила шестерых часовых. Я не кралась. Я пришла с шестом и лесенкой, как каждый вечер. Попросила её подержать стекло. Она держала, обеими руками, очень старалась. Фонарщика никто не видит, понимаешь? Смотрят на свет. Свисток я ношу до сих пор. Ни разу не свистнула. Громко же.':
    "Third lamp. Duck. This is where I won my first bet off Sibe. She said I was too small for Kalvoss: come back when you can take the whistle off my neck. And she posted six sentries. I didn't sneak. I came with my pole and ladder, same as every evening. Asked her to hold the glass. She held it in both hands, very carefully. Nobody sees a lamplighter, you understand? They look at the light. I still wear the whistle. Never blown it. It's loud.",
  'Пятая. Дальше раньше были ещё тридцать. Они гасли снизу, по одной, и масло тут ни при чём. Мирк всё равно ходил. Протирал, подносил огонь, говорил: «Горит», — и шёл к следующей. Я думала, он тронулся. А он ослеп, ещё весной, и скрывал. Я ходила сзади и молчала. Год. Перед смертью спрашивает: все горят? Все, говорю. Он усмехнулся: «Врёшь. От них же тепло было. Я ходил, чтобы ты дорогу не забыла». Шестая — там. Я помню.':
    'Fifth. There used to be thirty more. They went out from the bottom up, one at a time, and it wasn\'t the oil. Mirk still did the round. Wiped each one, held up the flame, said "Lit," and went on to the next. I thought he\'d cracked. He\'d gone blind, back in spring, and was hiding it. I walked behind and kept quiet. A year. When he was dying he asked: all lit? All lit, I said. He grinned. "Liar. They used to be warm. I only went so you wouldn\'t forget the way." The sixth is over there. I remember.',
  'А эту не считай. Эта наверху. Я вышла в то утро с косой, думала, будет драка. Четырнадцать лет готовила, что им скажу. И тут из-за стены полезло это. Без стекла, без фитиля. На всех сразу, даром, даже на тех, кто не заслужил. Я стою и ищу глазами, кто зажёг. Кто-то же встал раньше всех, тащил лесенку. Габеску говорит: никто, оно само. Верхние ничего не понимают. Я мигнула ему фонарём. Один раз. Свои.':
    "Don't count this one. This one's up top. I came out that morning with my scythe, expecting a fight. Fourteen years I'd been working on what I'd say to them. And then that thing came up over the wall. No glass, no wick. On everybody at once, free, even the ones who hadn't earned it. I stood there looking for who lit it. Somebody must have got up before the rest and dragged the ladder out. Gabesku says nobody, it does it by itself. Topsiders know nothing. I blinked my lantern at him. Once. Friend.",
  'Тихо. Вегикс. Я за тобой уже час иду. Ты топаешь.': "Quiet. Vegyx. I've been behind you for an hour. You stomp.",
  'Не оборачивайся. Это я. Ладно, обернись, я рада.': "Don't turn round. It's me. All right, turn round. I'm glad.",
  'Иди. До угла четыре лампы. Я посмотрю, пока не пройдёшь.':
    "Go on. Four lamps to the corner. I'll watch till you're past them.",
  'Спорю с Сибе. У меня уже её сапоги, чайник и, кажется, должность.':
    'Betting with Sibe. So far I have her boots, her kettle and, I think, her job.',
  'Кто уходит и не гасит свет. Я прихожу ночью и гашу. И оставляю записку на подушке.':
    'People who leave the light on. I come at night and put it out. And leave a note on the pillow.',
  'Я темноты боюсь. Поэтому и знаю о ней всё.': "I'm scared of the dark. That's why I know all about it.",
  'Тридцать одна лампа. Все горят. Никто не сторожит. Я тут первый раз выспалась.':
    'Thirty-one lamps. All lit. Nobody guarding them. First good sleep I ever had.',
  'Входишь в темноту — закрой один глаз заранее. Пусть хоть кто-то из вас будет готов.':
    'Before you go into the dark, shut one eye. That way one of you is ready.',
  'Верхняя. Упрямая. Пока поздоровается, фитиль сгорит. Только я могу так говорить. Ты — нет.':
    "Topsider. Stubborn. A wick burns down while she says hello. I'm allowed to say that. You're not.",
  'О Габеску': 'About Gabesku',
  'Единственная, кто ко мне подкрался. С прививкой. До сих пор не знаю как.':
    "The only one who ever crept up on me. With a vaccination. I still don't know how.",
  'Тихо. Считаю.': 'Quiet. Counting.',
  'Одной меньше.': 'One fewer.',
  'Гашу свет.': 'Lights out.',
  'Меня тут нет.': "I'm not here.",
  'Погасла. Дальше.': 'Out. Next.',
  'Ещё одна не светит.': 'One more gone dark.',
  'Тс-с. Уже всё.': 'Shh. Done already.',
  'Тс-с. Не больно.': "Shh. Doesn't hurt.",
  'Кто... погасил?..': 'Who... put it out?',
  'Ещё тлею.': 'Still smouldering.',
  'Все наши горят. Идём.': 'All ours still lit. Move.',
})
