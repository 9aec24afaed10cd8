// The friends in the phone.
import { MET } from '../../shell/menu/closed.ts'
import { PHONE_MENU, PHONE_RAIL } from '../../shell/menu/phone-doors.ts'
import type { UI } from '../../shell/ui.ts'
import { openFriends } from './friends.ts'

const door = (ui: UI) => ({
  label: 'Друзья',
  icon: 'friends',
  locked: !ui.game?.state.flags.express_intro && MET,
  fn: () => openFriends(ui),
})

PHONE_MENU.push({ at: 2, plan: door })
PHONE_RAIL.push({ at: 2, plan: (ui) => ({ ...door(ui), alert: 'friends', note: 'Друзья: список, запросы и приглашения' }) })
