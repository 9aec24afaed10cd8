// The English of tips.ts.
import { addEnDict } from '../../core/english/record.ts'

// English for the lessons in tips.ts, keyed by their full Russian text. Most lessons have two
// entries, one for the keyboard and one for touch, and both need changing when the lesson does.
// Those on weaknesses, striking, anchors and techniques have a single wording. Key names such as
// Q, E or Tab are plain text here, so a changed control has to be corrected by hand in both
// languages. The order of entries has no effect: what is taught first is settled by the lists in
// tips.ts.
addEnDict({
  'Каждое действие копит энергию. Когда портрет засветился, нажмите его цифру, от 1 до 4: абсолютная техника сработает сразу, даже вне очереди.':
    'Every action stores energy. When a portrait lights up, press its digit, 1 to 4: the ultimate works at once, even out of turn.',
  'Каждое действие копит энергию. Когда портрет засветился, коснитесь его: абсолютная техника сработает сразу, даже вне очереди.':
    'Every action stores energy. When a portrait lights up, tap it: the ultimate works at once, even out of turn.',
  'R: слияние. У двоих, которые умеют бить вместе, полная энергия. Слияние забирает её, но не ход и не очки навыка.':
    'R: Fusion. Two who can strike together have full energy. A Fusion takes it, but no turn and no skill points.',
  'Кнопка «Слияние» засветилась: у двоих, которые умеют бить вместе, полная энергия. Слияние забирает её, но не ход и не очки навыка.':
    'The Fusion button lights up: two who can strike together have full energy. A Fusion takes it, but no turn and no skill points.',
  'Q: атака, даёт отряду очко навыка. E: навык, тратит очко. Пробел: применить. Очки общие, это ромбы справа внизу.':
    'Q: attack, gives the party a skill point. E: skill, spends one. Space: go. The diamonds at the bottom right are the points, shared by all.',
  'Атака даёт отряду очко навыка, навык его тратит. Выберите и коснитесь врага. Очки общие, это ромбы справа внизу.':
    'An attack gives the party a skill point, a skill spends one. Choose one and tap an enemy. The diamonds at the bottom right are the points, shared by all.',
  '← и →: выбрать цель. Над ней видно, сколько урона и стойкости снимет удар.':
    '← and →: choose a target. Above it stands how much damage and Toughness the blow will take.',
  'Коснитесь врага, чтобы выбрать цель: над ней видно, сколько урона и стойкости снимет удар. Коснитесь ещё раз, чтобы ударить.':
    'Tap an enemy to choose it: above it stands how much damage and Toughness the blow will take. Tap it again to strike.',
  'Значки над врагом: его уязвимости. Удары этими стихиями стирают полосу стойкости. Пустая полоса значит пробитие: враг получает урон и отлетает назад в очереди ходов.':
    'The signs above an enemy are its weaknesses. Blows of these elements wear down its Toughness. Empty means a break: the enemy takes damage and falls back in the turn order.',
  'T: контакт. Герой заговорит с врагом вместо удара. Три удачных разговора, и враг уходит с миром.':
    'T: Contact. The hero talks to an enemy instead of striking. After three good talks it leaves in peace.',
  'Контакт: герой заговорит с врагом вместо удара. Три удачных разговора, и враг уходит с миром.':
    'Contact: the hero talks to an enemy instead of striking. After three good talks it leaves in peace.',
  'F: ударить. Если попасть по врагу, бой начнётся с преимуществом. Ящики от удара раскалываются.':
    'F: strike. Hit an enemy, and the fight starts in your favour. Crates split.',
  'У якорей отряд отдыхает. Там же можно сохранить игру и прыгнуть к другому якорю.':
    'At an anchor the party rests. You can also save the game there, or jump to another anchor.',
  'E: техника лидера. Она поможет в следующем бою и тратит очко техники.':
    "E: the leader's technique. It helps in the next fight and costs a technique point.",
  'M: карта. Tab: телефон, в нём отряд, вещи и задания.': 'M: map. Tab: phone, with the party, the bag and the missions.',
  'M: карта. Назад: телефон, в нём отряд, вещи и задания.': 'M: map. Back: phone, with the party, the bag and the missions.',
})
