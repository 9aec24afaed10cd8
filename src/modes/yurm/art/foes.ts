// The pictures of the foes that only the auto-chess knows: those of their kin in another light.
import { FOE_ART } from '../../../art/foes/art.ts'
import { FOE_META, type FoeArtMeta } from '../../../art/foes/table.ts'

function alias(id: string, of: string, more: FoeArtMeta): void {
  FOE_META[id] = { ...FOE_META[of], ...more }
  if (!FOE_META[id].figure) FOE_ART[id] = FOE_ART[of]
}

alias('kashtorn', 'doomsday', { aura: '190,120,255' })
alias('trirasom_x', 'trirasom2', { aura: '230,245,255' })
alias('thequenes_x', 'thequenes2', { aura: '255,210,120' })
alias('timekiller', 'skelbory', { aura: '200,140,255', anim: true })
alias('dazazar_big', 'dazazar', { aura: '255,220,90' })
