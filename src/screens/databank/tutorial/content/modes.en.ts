// Articles on what there is to do beside the story.
import { addEnDict } from '../../../../core/english/record.ts'

// Supplies addEnDict with the English text for energy, farming, daily tasks, training and the
// Atlas, keyed by whole Russian strings, as the module loads. The costs in different articles
// share one budget, so they should be changed together. At 1 point per 6 seconds, filling 600 from
// nothing takes 3600 seconds, one hour; a fuel of 60 equals six minutes of waiting, or six golden
// runs at 10 each. The crimson article says only that the price is the same, so it relies on the
// 10 given for golden ones. A cavern at 40 takes four times as much.
addEnDict({
  'Походы за материалами стоят <orange>энергии освоения.</orange> Она прибывает по 1 каждые 6 секунд, даже когда игра закрыта, до 600. Лишнее стекает в <orange>резерв,</orange> до 2400. Если ждать некогда, одно <orange>топливо</orange> даёт 60.':
    'Trips for materials cost <orange>Exploration Power.</orange> It comes back by 1 every 6 seconds, even while the game is closed, up to 600. The overflow runs into a <orange>reserve</orange> of up to 2400. If you cannot wait, one <orange>fuel</orange> gives 60.',
  'Запас энергии освоения': 'Your Exploration Power',
  Золотые: 'Golden Ones',
  '<orange>Золотой чашелист</orange> платит за бой опытом героев, опытом конусов или кредитами. Один заход стоит 10 энергии освоения, а приходить можно сколько угодно. Цветок не обижается.':
    'A <orange>golden Chashelist</orange> pays for a battle in hero experience, cone experience or credits. One run costs 10 Exploration Power, and you may come as often as you like. The flower takes no offence.',
  Багровые: 'Crimson Ones',
  '<orange>Багровый чашелист</orange> растит материалы для следов, каждый для своего <orange>Пути.</orange> Цена та же. Чем выше ступень, тем сильнее враги и богаче урожай; новые ступени открываются по ходу истории.':
    'A <orange>crimson Chashelist</orange> grows trace materials, each for its own <orange>Path.</orange> The price is the same. The higher the tier, the stronger the foes and the richer the crop; new tiers open as the story goes on.',
  Чашелисты: 'Chashelists',
  '<orange>Каверна</orange> за 40 энергии освоения отдаёт реликвии своих комплектов. Повторные встречи с <orange>сильными врагами</orange> стоят 30 и приносят то, чего не найти в цветах. Все такие места собраны в <orange>Путеводителе,</orange> оттуда к ним можно и перенестись.':
    'For 40 Exploration Power a <orange>cavern</orange> gives up relics of its own sets. Meeting <orange>strong foes</orange> again costs 30 and brings what no flower grows. All such places are listed in the <orange>Guide,</orange> which can also take you there.',
  'Каверны и сильные враги': 'Caverns and Strong Foes',
  '<orange>Путеводитель</orange> предлагает простые задачи: сразиться, что-нибудь улучшить, что-нибудь приготовить. За них дают <orange>очки,</orange> а за очки награды, до отметки 500. Список обновляется сам; сколько осталось ждать, написано внизу страницы.':
    'The <orange>Guide</orange> offers simple tasks: fight, improve something, cook something. They earn <orange>points,</orange> and points earn rewards, up to the mark of 500. The list renews itself; how long there is to wait is written at the foot of the page.',
  'Задачи Путеводителя': 'Tasks in the Guide',
  'В <orange>тактической тренировке</orange> героев выдают на месте, а наставник подсказывает каждый шаг. Ваш отряд, его здоровье и вещи остаются как были, чем бы ни кончился бой. <orange>Первая победа</orange> приносит награду, следующие — только удовольствие.':
    'In <orange>Tactical Training</orange> the heroes are issued on the spot and a coach calls every step. Your party, its health and your goods stay as they were, however the battle ends. The <orange>first victory</orange> brings a reward; later ones bring only pleasure.',
  'Учебные бои': 'Practice Battles',
  '<orange>Атлас</orange> в телефоне хранит пройденные истории. Любую можно <orange>пересмотреть,</orange> и на настоящем путешествии это не скажется. Там же вход в <orange>Кинозал,</orange> где герои показывают свои лучшие приёмы без риска для зрителей.':
    'The <orange>Atlas</orange> in the phone keeps the stories you have been through. Any can be <orange>replayed,</orange> and the real journey is none the worse. It also leads to the <orange>Cinema,</orange> where heroes show their best moves at no risk to the audience.',
  'Атлас и Кинозал': 'The Atlas and the Cinema',
})
