import type { NetCard } from '../../link/messages.ts'
import { friend, hero, linked } from '../../link/test-link.ts'
import type { Looks, Scene } from '../../look.ts'
import { setProfileBday, setProfileSign } from '../../screens/phone/profile/card.ts'
import type { UI } from '../../shell/ui.ts'
import { rich } from '../../world/test-rich-save.ts'
import { SOLO } from '../friends/solo.ts'
import { netCard } from '../train/payloads.ts'
import { openProfileBday, openProfileName, openProfileSign } from './editors.ts'
import { openFriendProfile } from './friend-profile.ts'
import { openProfile } from './own-profile.ts'
import { paintRoom } from './room.ts'

const UID = '712345678'
const ROW = friend(UID, 'Аня', { status: { c: 'express' }, show: ['dashas', 'lablun', 'quainyk'].map((k) => hero(k)) })

/** More than any player's card holds, and things that mean something elsewhere. */
const WILD: NetCard = {
  name: 'ШШШШШШШШШШШШШШШШШШШШ',
  gender: 'm',
  tl: 1000,
  avatar: hero('constructor'),
  stage: hero('lablun'),
  sign: 'Ш'.repeat(80),
  bday: { d: 31, m: 2 },
  show: [hero('__proto__'), null, hero('dashas')],
  comp: [hero('lablun'), null, hero('grobrax')],
  merits: Array.from({ length: 12 }, (_, i) => ({ id: i ? `toString${i}` : 'hd', open: i % 2 === 0, value: 'Ш'.repeat(40) })),
  coll: Array.from({ length: 12 }, (_, i) => ({ id: i ? 'toString' : 'five', got: 1e6, total: i && 1e6 })),
  log: [
    { at: -1e300, text: 'Щ'.repeat(200) },
    { at: 1e300, text: '{x|y}' },
  ],
}

const own = (play: string, open: (ui: UI) => unknown = () => {}): Scene =>
  rich((ui) => {
    linked()
    setProfileSign(ui.game!, 'Багаж едет сам. Мы рядом.')
    setProfileBday(ui.game!, 7, 3)
    openProfile(ui)
    open(ui)
  }, play)

const other = (open: (ui: UI) => unknown, play = '0.6'): Scene => ({
  show(ui) {
    ui.newGame()
    const client = linked()
    client.cards = {
      [UID]: { ...netCard(ui.game!), name: 'Аня', gender: 'f', show: ROW.show, sign: ROW.sign },
      '723456789': WILD,
    }
    open(ui)
  },
  play,
})

export default {
  'profile-room': { size: [640, 480], paint: (g) => paintRoom(g, 640, 200) },
  profile: own('0.8'),
  'profile-merits': own('KeyQ ArrowDown 0.8'),
  'profile-collections': own('KeyE ArrowDown*2 0.8'),
  'profile-empty': {
    show(ui) {
      ui.newGame()
      openProfile(ui)
    },
    play: 'ArrowRight 0.8',
  },
  'profile-pick': own('0.8', (ui) => ui.top()!.key?.('ok', 'Enter')),
  'profile-name': own('0.3', openProfileName),
  'profile-sign': own('0.3', openProfileSign),
  'profile-birthday': own('ArrowRight ArrowUp 0.3', openProfileBday),
  'friend-profile': other((ui) => openFriendProfile(ui, ROW), '0.8'),
  'friend-profile-solo': other((ui) => openFriendProfile(ui, SOLO), 'KeyQ 0.8'),
  'friend-profile-wild': other((ui) => openFriendProfile(ui, friend('723456789', '')), '0.8'),
  'friend-profile-wild-merits': other((ui) => openFriendProfile(ui, friend('723456789', '')), 'KeyQ 0.8'),
  'friend-profile-wild-collections': other((ui) => openFriendProfile(ui, friend('723456789', '')), 'KeyE 0.8'),
  'friend-profile-waiting': other((ui) => openFriendProfile(ui, { ...ROW, uid: '734567890' }), 'Delete 0.5'),
} satisfies Looks
