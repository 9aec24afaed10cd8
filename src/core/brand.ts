// Version and edition texts, chosen once from what the page says of itself.

/** What the page sets before the game's script runs. */
export interface PageGlobals {
  /** The edition: "apk" in the phone package, absent inside the desktop. */
  ZelkorStandalone?: string
  PloxaBuild?: BuildRecord
  /** The game's own server, as `wss://host`. */
  ZelkorServer?: string
}

export interface BuildRecord {
  version: string
  commit: string
  date: string
  dirty: boolean
}

export interface Brand {
  standalone: boolean
  edition?: string
  team: string
  event: string
  disc: string
  credits: string[]
  makers: string
}

export const VERSION = '1.9'

/** The build's own version when it begins with a digit. */
export const buildVersion = (build?: Partial<BuildRecord>): string =>
  typeof build?.version === 'string' && /^\d/.test(build.version) ? build.version : VERSION

// no English here: english/edition.ts has these texts
const EDITIONS: Record<string, string> = {
  apk: 'Издание «Портативное» · Android APK',
  pc: 'Издание «Квеклим-VI» · ПК',
}

// no English here: english/edition.ts has these texts
function brandOf(tag: string | undefined, version: string): Brand {
  const shared = { team: 'Команда Zelkor' }
  if (!tag) {
    return {
      ...shared,
      standalone: false,
      event: 'Mivvel x ZLK 98',
      disc: `CD-ROM v${VERSION} · Ploxa · Hobrath`,
      credits: [
        'ZELKOR',
        '',
        'Издание «Квеклим-VI»',
        '',
        'Сюжет — команда Zelkor',
        '© Hobrath',
        '',
        'Механики боя — команда Zelkor',
      ],
      makers: 'Студия «Квеклим-VI»',
    }
  }
  const edition = EDITIONS[tag] ?? 'Издание «Квеклим-VI»'
  return {
    ...shared,
    standalone: true,
    edition,
    event: 'Mivvel x ZLK',
    disc: `v${version} · проект Hobrath`,
    credits: ['ZELKOR', '', edition, '', 'Проект Hobrath', 'Мир и его жители вымышлены', '', 'Механики боя — команда Zelkor'],
    makers: 'Hobrath',
  }
}

const page = globalThis as PageGlobals

export const BUILD_VERSION = buildVersion(page.PloxaBuild)
export const BRAND = brandOf(page.ZelkorStandalone, BUILD_VERSION)
