// The English of abomination.ts.
import { addEnDict } from '../../english/record.ts'

// Pairs each Russian text with its English, and the Russian text itself is the key. No foe id or
// field name links the two, so a key has to repeat the written string to the letter, with its ё,
// its commas and its closing mark; after an edit on one side only, the pair no longer meets. Some
// keys carry grammatical gender that English drops: «Раззадорилась» and «Запыхалась» are feminine,
// to suit the ape, and a male foe would need entries of his own. The English pronouns have to
// agree between description and warning, as with the alchemist and the shieldbearer, who are "him"
// in the line that says to break them.
addEnDict({
  'Хлёсткая ветка': 'Lashing Branch',
  'Выпад с корнем': 'Rooted Lunge',
  'Снова пророс': 'Sprouts Again',
  'Проросший солдат': 'Overgrown Soldier',
  'Отказался уходить в отставку и пустил корни. Срубленный, встаёт ещё раз.':
    'He refused to retire and took root. Cut down, he gets up once more.',
  'Стрела с почками': 'Budding Bolt',
  'Проросший стрелок': 'Overgrown Marksman',
  'Так долго целился, что оружие зацвело. Целится до сих пор.':
    'He took aim for so long that his weapon came into leaf. He is still aiming.',
  'Грозовой укус': 'Thunder Bite',
  'Уронить семечко': 'Drop a Seed',
  'Рогатый волк': 'Antlered Wolf',
  'Съел не тот плод. Теперь стая у него всходит сама.': 'It ate the wrong fruit. Now its pack comes up from seed.',
  'Прыжок сквозь обруч': 'Through the Hoop',
  'Гончая в кольцах': 'Ringed Hound',
  'Носит с собой собственное эхо. Падая, воет так, что торопятся все вокруг.':
    'It wears its own echo. When it falls, its howl hurries everyone around.',
  'Обезьяна выбрала, кого ударить. Пробейте её раньше!': 'The ape has chosen whom to strike. Break it first!',
  Приглядеться: 'A Long Look',
  Раззадорилась: 'Worked Up',
  'Бить себя в грудь': 'Chest Beating',
  'Кулак с позолотой': 'Gilded Fist',
  'Трясти дерево': 'Shake the Tree',
  Запыхалась: 'Winded',
  'Перевести дух': 'Catch a Breath',
  'Обезьяна в маске': 'Masked Ape',
  'Залезла на мачту за плодом, а слезла с цветком на голове. После большого удара отдыхает.':
    'It climbed the mast for a fruit and came down with a flower on its head. It rests after a great blow.',
  'Подрезать лишнее': 'Prune the Excess',
  'Не заживает': 'Slow to Heal',
  'Горькая пыльца': 'Bitter Pollen',
  'Невесомая послушница': 'Weightless Novice',
  'Отказывалась от всего земного, пока не оторвалась от пола. Назад не умеет.':
    'She gave up earthly things until she left the floor. She does not know the way back.',
  'Проросший алхимик': 'Overgrown Alchemist',
  'Довести до кипения': 'Bring to the Boil',
  'Алхимик доводит отвар до кипения. Пробейте его, пока не убежало!':
    'The alchemist brings the brew to the boil. Break him before it boils over!',
  'Убежавший отвар': 'Boiled Over',
  'Щепотка на пробу': 'A Pinch to Taste',
  'Варит средство от конца. Рецепт удался: конца у варки не видно.':
    'Brews a cure for endings. It works: there is no end to the brewing.',
  'Суковатая булава': 'Knotted Mace',
  'Щитом по строю': 'Shield Sweep',
  'Пустить отводки': 'Put Out Suckers',
  'Щитоносец заносит булаву для тяжёлого удара. Пробейте его раньше!':
    'The shieldbearer raises his mace for a heavy blow. Break him first!',
  'Набрать соку': 'Draw Up Sap',
  'Под самый корень': 'At the Very Root',
  'Общие корни': 'Shared Roots',
  'Проросший щитоносец': 'Overgrown Shieldbearer',
  'Командир, у которого с солдатами общие корни. Упадёт он, лягут и они.':
    'A commander who shares his roots with his men. When he falls, so do they.',
})
