// The English of first-run.ts and tips.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The spoken lines come first, the tips after the blank line. The tip on blessings stands twice,
// once with the F key and once with the orb to tap; the sentences before that are the same, so a
// change to the rule belongs in both. Number two hundred and fourteen returns in the credits in
// aeons.en.ts and has to match there. The tips also quote rules, such as 30% healing from a
// capsule and three blessings for a Resonance, so they go stale when those rules change. That the
// doll enhances a blessing only at the last rest agrees with her 'final' lines in doll.ts.
addEnDict({
  'Удобно? Свет не мешает? Если захотите уйти, выход там же, где у всех.':
    "Comfortable? Not too bright? If you'd like to leave, the exit is where everybody finds it.",
  'Здесь остановились двести испытателей. Все сразу вспомнили про чайник.':
    'Two hundred testers stopped here. They all remembered the kettle at once.',
  'Здесь шестьдесят девять человек присели отдохнуть. Я до сих пор приглушаю свет.':
    'Sixty-nine people sat down here for a rest. I still keep the lights low.',
  'Вы ещё здесь? Обычно в этом месте уходят. Я и табличку повесил.':
    "You're still here? This is where people usually leave. I'd even put up a sign.",
  'На табличке: «Ничего страшного».': 'The sign says: "No harm done".',
  'До этой рамы дошёл один. Номер двести четырнадцать. Он оставил на стуле пиджак. Я берегу.':
    "One of them made it to this frame. Number two hundred and fourteen. He left his jacket on the chair. I'm looking after it.",
  'Сюда не доходил никто. Простите за пыль. Я не знал, что здесь бывает пыль.':
    "Nobody ever got this far. Sorry about the dust. I didn't know there'd be dust.",
  'Дальше босс. А что за ним, не знаю. Я туда не ходил. Не хотел один.':
    "Next is the boss. What's behind it, I don't know. I've never been. I didn't want to go alone.",

  'Победите стража зоны, и откроются порталы дальше. Здоровье и энергия переходят из боя в бой. В ящиках с лиловыми кристаллами лежат космические фрагменты: это деньги симуляции.':
    "Beat the zone's guard, and the portals onwards open. HP and Energy carry over from fight to fight. The crates with purple crystals hold cosmic fragments, the simulation's money.",
  'Благословение действует до конца погружения. Одно благословение не запускает другое. Три благословения вашего Пути открывают Резонанс: в бою он копит энергию, а клавиша F его выпускает.':
    'A blessing lasts until the end of the run. One blessing never sets off another. Three blessings of your own Path unlock its Resonance: it gathers energy in battle, and F lets it loose.',
  'Благословение действует до конца погружения. Одно благословение не запускает другое. Три благословения вашего Пути открывают Резонанс: в бою он копит энергию. Когда сфера засветится, коснитесь её.':
    'A blessing lasts until the end of the run. One blessing never sets off another. Three blessings of your own Path unlock its Resonance: it gathers energy in battle. When the orb lights up, tap it.',
  'Элита крепче обычных врагов. Зато после неё дают выбрать благословение 3★ и диковину: это вещь, которая меняет правила погружения.':
    'Elites are tougher than common enemies. But after them you choose a 3★ blessing and a curio, which is a thing that changes the rules of the run.',
  'Капсула лечит отряд на 30%, но павших не поднимает. Это умеет кукла Кайскин: за фрагменты она ещё продаёт благословения и диковины.':
    "The capsule heals the party by 30%, but doesn't raise the fallen. Kaiskyn's doll does, and sells blessings and curios too, all for fragments.",
  'По зоне может бродить вторая группа врагов. Драться с ней необязательно, но за неё тоже дают благословение.':
    "A second group of enemies may roam the zone. You don't have to fight it, but it pays a blessing as well.",
  'В рамах ждут истории. У каждого ответа написано, чего он стоит и что принесёт. Когда история закончится, откроются порталы.':
    'Stories wait in the frames. Each answer says what it costs and what it brings. When the story is over, the portals open.',
  'Последний отдых перед боссом. Только здесь кукла усиливает благословение на выбор. После босса фрагменты уже не понадобятся.':
    "The last rest before the boss. Only here does the doll enhance a blessing of your choice. After the boss you'll have no more use for fragments.",
  'Проигранный бой в этом тесте можно начать заново. В настоящих погружениях поражение завершает всё сразу.':
    'In this test a lost fight can be started again. In a real run a defeat ends everything at once.',
})
