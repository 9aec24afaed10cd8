// Articles on the rarer ways to win.
import { addEnDict } from '../../../../core/english/record.ts'

// Registers English text for Contact, Fusion, extra turns and Humour through a single addEnDict
// call at load, with whole Russian strings as keys. The two Contact passages form a sequence: the
// first says that a mood decides at 3 points, the second what each decision pays. Of a usual
// reward of 100, Interest or Contentment gives 80 and Fear 30, while Anger keeps the foe in the
// battle. Failures bring 2 Humour each up to 6 between Plolok's turns, so three count in full and
// a fourth adds nothing. Names such as Glaiklor need the same spelling as in the other
// dictionaries.
addEnDict({
  'Вместо удара': 'Instead of a Blow',
  '<orange>Контакт (T)</orange> тратит ход на разговор. У каждого героя два подхода, у каждого семейства врагов свои вкусы, хотя с шансом 20% настроение выпадает наугад. Когда одно из настроений наберёт 3 очка, враг решится. Боссы не слушают.':
    '<orange>Contact (T)</orange> spends a turn on talk. Each hero has two approaches and each family of foes its own tastes, though there is a 20% chance that the mood comes out at random. When one mood reaches 3 points the foe makes up its mind. Bosses do not listen.',
  'Четыре настроения': 'Four Moods',
  '<orange>Интерес:</orange> враг уходит и оставляет подарок. <orange>Довольство:</orange> уходит, заплатив кредитами и 5 нефрита. В обоих случаях вы получите 80% обычной награды. <orange>Страх:</orange> убегает, награды 30%. <orange>Злость:</orange> остаётся, спешит и бьёт на 30% сильнее.':
    '<orange>Interest:</orange> the foe leaves a gift and goes. <orange>Contentment:</orange> it goes, paying credits and 5 jade. Either way you get 80% of the usual reward. <orange>Fear:</orange> it runs, and the reward is 30%. <orange>Anger:</orange> it stays, hurries and hits 30% harder.',
  'Разговор с врагом': 'Talking to a Foe',
  'Некоторые герои так давно знакомы, что умеют бить вместе. Когда у всех участников <orange>полная энергия,</orange> нажмите <orange>R.</orange> <orange>Слияние</orange> забирает эту энергию, но не ход и не очки навыка. Найденные слияния записываются в базу данных.':
    'Some heroes have known each other so long that they can strike together. When all of them have <orange>full energy,</orange> press <orange>R.</orange> A <orange>Fusion</orange> takes that energy, but no turn and no Skill Points. The fusions you find are written into the databank.',
  'Удар слиянием': 'Striking in Fusion',
  'Иные таланты дарят <orange>дополнительный ход.</orange> Вегикс получает его, сразив врага, и бьёт в нём сильнее. Такой ход идёт раньше всех и не сокращает срок усилений. Поэтому начинайте с <orange>самого слабого</orange> противника.':
    'Some talents grant an <orange>extra turn.</orange> Vegyx gets one on felling a foe, and hits harder in it. Such a turn comes before all others and does not use up buffs. So begin with the <orange>weakest</orange> enemy.',
  'Ход вне очереди': 'A Turn out of Order',
  'Над чем смеёмся': 'What Is So Funny',
  'Герои Пути Глайклор копят общий <orange>Юмор.</orange> Его приносят их способности, а ещё неудачи, свои и чужие: по 2 за каждую, но не больше 6 между ходами <orange>Плолок.</orange> Пока Юмор есть, Плолок стоит в очереди.':
    'Heroes of the Glaiklor Path gather <orange>Humour</orange> together. Their abilities bring it, and so do failures on either side: 2 each, but no more than 6 between two turns of <orange>Plolok.</orange> While there is Humour, Plolok stands in the turn order.',
  'В ход Плолок герои Пути стряхивают лёд и оглушение и бьют по очереди: чем больше Юмора, тем сильнее. Затем Юмор становится их <orange>Настоящим хитом</orange> на 2 хода и добавляет урона способностям.':
    "On Plolok's turn the heroes of the Path shake off ice and stuns and strike one after another: the more Humour, the harder. Then the Humour becomes their <orange>True Hit</orange> for 2 turns and adds damage to their abilities.",
  'Юмор и Плолок': 'Humour and Plolok',
})
