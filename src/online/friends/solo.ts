// The one who stands first in every friends list, and whom nobody can visit.
import { addEnTables } from '../../core/english/tables.ts'
import type { NetCard, NetCardRef } from '../../link/messages.ts'
import type { FriendEntry } from './rows.ts'

const hero = (k: string, eid: number): NetCardRef => ({ k, o: null, lvl: 80, eid })
const LINE = { id: 'hd', open: true, value: 'Волна 20' }

export const SOLO: FriendEntry = {
  uid: 'solo',
  solo: true,
  name: 'Klusaihax',
  gender: 'f',
  tl: 70,
  on: true,
  status: { c: 'solo' },
  ago: 0,
  fav: false,
  sign: 'Вход только соло.',
  avatar: hero('skofyblak', 6),
  show: [hero('skofyblak', 6), hero('flyhusi', 2), hero('skazhegy', 1)],
  merits: [LINE],
  expr: false,
  seenAt: 0,
}

const bored = (id: string) => ({ id, open: false, value: 'Не интересно' })

export const SOLO_CARD: NetCard = {
  name: SOLO.name,
  gender: SOLO.gender,
  tl: SOLO.tl,
  sign: SOLO.sign,
  avatar: SOLO.avatar,
  stage: SOLO.avatar,
  bday: null,
  show: SOLO.show,
  comp: [],
  merits: [bored('vusk'), bored('quov'), bored('yurm'), LINE],
  coll: [],
  log: [{ at: 0, text: 'В таблице Рубежа пока одно имя.' }],
}

addEnTables({ SOLO, SOLO_CARD })
