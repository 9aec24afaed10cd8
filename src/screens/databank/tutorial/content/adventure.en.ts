// Articles on the field.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers the English wording for the field articles by handing one object to addEnDict when the
// module loads. Each key is a complete Russian string and each value its English counterpart, so
// punctuation and orange tags belong to the key: change the Russian article and the key has to
// change with it. Numbers and key names are plain text in both languages, computed nowhere here. A
// new rule, say technique points held above 5, means editing key and value together. Entry titles
// follow their text: 'Техники и лидер' comes after the passage on keys 1 to 4, not before it.
addEnDict({
  'Первый удар': 'The First Blow',
  'Враги бродят по карте и замечают вас за 4 шага. Ударьте первым <orange>клавишей F,</orange> она достаёт на две клетки. Тогда бой начнётся с того, что <orange>лидер</orange> ранит всех врагов и снимет 10 стойкости тем, кто уязвим к его стихии.':
    "Foes roam the map and notice you from 4 steps away. Strike first with the <orange>F key,</orange> which reaches two tiles. The battle then opens with the <orange>leader</orange> hurting every foe and taking 10 toughness off those weak to the leader's element.",
  'Если догнали вас': 'If They Catch You',
  'Враг, который дотянулся до вас сам, устраивает <orange>засаду:</orange> все противники ходят первыми. Далеко от своего места враги не гонятся, так что разойтись миром можно. Особенно бегом.':
    'A foe that reaches you first springs an <orange>ambush:</orange> all the enemies act before you do. They will not chase you far from their spot, so parting in peace is possible. Especially at a run.',
  Засада: 'Ambush',
  'Кто ударил первым': 'Who Strikes First',
  'Клавиши <orange>от 1 до 4</orange> меняют лидера, <orange>E</orange> готовит его <orange>технику</orange> за 1 очко техники; в запасе их не больше 5. Техника сработает в начале следующего боя. Можно подготовить по одной от каждого героя, но атакующие бьют сразу: их оставьте напоследок.':
    "Keys <orange>1 to 4</orange> change the leader, and <orange>E</orange> prepares the leader's <orange>technique</orange> for 1 technique point; you can hold 5. It goes off as the next battle begins. Each hero can prepare one, but attacking ones strike at once: leave those for last.",
  'Техники и лидер': 'Techniques and the Leader',
  'То, что открывают': 'Things to Open',
  'Встаньте лицом к <orange>сундуку</orange> и нажмите <orange>Enter.</orange> Так же говорят с людьми, читают записки и дёргают рубильники. Сундук отдаёт своё один раз, и лучшие стоят там, куда задание не ведёт.':
    'Face a <orange>chest</orange> and press <orange>Enter.</orange> That is also how you talk to people, read notes and pull levers. A chest gives what it has only once, and the best ones stand where no mission leads.',
  'То, что разбивают': 'Things to Smash',
  '<orange>Ящик</orange> разбивают ударом. В нём 1 очко техники и 20 кредитов, а часто и что-нибудь для <orange>синтеза.</orange> Хозяева ящиков пока не объявлялись.':
    'A <orange>crate</orange> is smashed with a blow. It holds 1 technique point and 20 credits, and often something for <orange>synthesis.</orange> No owner of a crate has come forward so far.',
  'Сундуки и ящики': 'Chests and Crates',
  'Дорога назад': 'The Way Back',
  'Коснитесь <orange>якоря,</orange> и он вас запомнит. К знакомому якорю можно перенестись с <orange>карты (M),</orange> а у последнего отряд приходит в себя после поражения.':
    'Touch an <orange>anchor</orange> and it will remember you. You can travel to a known anchor from the <orange>map (M),</orange> and the last one is where the party comes round after a defeat.',
  Привал: 'A Halt',
  '<orange>Отдых</orange> у якоря бесплатно возвращает всё здоровье и поднимает павших. Вдали от якорей выручают еда и аптечки из <orange>инвентаря.</orange>':
    'A <orange>rest</orange> at an anchor restores all health and raises the fallen, free of charge. Far from anchors, food and First Aid Kits from the <orange>inventory</orange> see you through.',
  'Якоря пространства': 'Space Anchors',
  'Всё, что вы кому-то пообещали, записано в <orange>телефоне (Esc),</orange> в разделе «Миссии». Отслеживаемое задание видно прямо на экране. Заглядывайте и в <orange>сообщения</orange> с <orange>почтой:</orange> там пишут друзья и лежат посылки.':
    'Whatever you have promised anybody is written down in the <orange>phone (Esc),</orange> under Missions. The tracked one shows right on the screen. Look into your <orange>messages</orange> and <orange>mail</orange> as well: friends write there, and parcels wait.',
  'Задания и сообщения': 'Missions and Messages',
  'Игра сама пишет <orange>автосохранение.</orange> Кроме него есть 3 слота: записаться в них можно из телефона <orange>у якоря или в городе.</orange> Сохранения живут на этом устройстве; с титульного экрана их можно забрать с собой файлом.':
    'The game writes an <orange>autosave</orange> by itself. There are 3 slots besides: save to them from the phone <orange>at an anchor or in a town.</orange> Saves live on this device; from the title screen you can take them along as a file.',
  'Как сохранить игру': 'Saving the Game',
})
