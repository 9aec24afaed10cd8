// The edition texts in English.
import { BRAND, BUILD_VERSION, type PageGlobals } from '../brand.ts'
import type { OverlaySet } from './record.ts'

/**
 * Keyed by the mark that a standalone build leaves in the global ZelkorStandalone. A mark that is
 * not listed gives undefined, which the ?? in editionInEnglish turns into the plain edition name.
 */
const EDITIONS: Record<string, string> = {
  apk: 'Portable Edition · Android APK',
  pc: 'Queklim-VI Edition · PC',
}

/**
 * Works out the edition line first, because the standalone credits repeat it, and hands each text
 * to the caller's set with BRAND as its target instead of assigning to BRAND here.
 */
export function editionInEnglish(set: OverlaySet): void {
  // The global is read only in a standalone build. There 'pc' gives 'Queklim-VI Edition · PC' and
  // 'apk' gives 'Portable Edition · Android APK'; otherwise the CD-ROM line is taken, whatever the
  // global holds.
  const edition = BRAND.standalone
    ? (EDITIONS[(globalThis as PageGlobals).ZelkorStandalone ?? ''] ?? 'Queklim-VI Edition')
    : 'Queklim-VI Edition · PC CD-ROM'
  set(BRAND, 'edition', edition)
  set(BRAND, 'team', 'Zelkor Team')
  // Both branches give four lines, so the credits have eight in either case. Only the standalone
  // one reuses the edition line with its medium.
  const story = BRAND.standalone
    ? [edition, '', 'Hobrath project', 'The world and its people are fictional']
    : ['Queklim-VI Edition', '', 'Story by Zelkor Team', '© Hobrath']
  set(BRAND, 'credits', ['ZELKOR', '', ...story, '', 'Combat mechanics by Zelkor Team'])
  // Other builds keep the disc text they already have, since set is not called for it.
  if (BRAND.standalone) set(BRAND, 'disc', `v${BUILD_VERSION} · Hobrath project`)
}
