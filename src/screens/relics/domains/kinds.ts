// How the kinds and tiers of domains are named and coloured.
import type { DomainKind } from '../../../core/content/calyx.ts'
import { inLang, t } from '../../../core/language.ts'

/**
 * Typed as a Record over DomainKind, so a new kind does not compile until it has a name here, and
 * likewise a colour and an entrance below.
 */
export const KIND_NAME: Readonly<Record<DomainKind, string>> = {
  golden: 'Чашелист (золотой)',
  crimson: 'Чашелист (багровый)',
  shadow: 'Паговай',
  cavern: 'Гробро',
  echo: 'Фахат',
}

export const KIND_COL: Readonly<Record<DomainKind, string>> = {
  golden: '#e8c060',
  crimson: '#e05a5a',
  shadow: '#b080ff',
  cavern: '#5ad0c0',
  echo: '#ff8a5a',
}

/** The look of the entrance. */
export const KIND_ART: Readonly<Record<DomainKind, string>> = {
  golden: 'gold',
  crimson: 'crimson',
  shadow: 'shadow',
  cavern: 'cavern',
  echo: 'shadow',
}

/**
 * Indexed by tier, which counts from zero.
 */
export const ROMAN = ['I', 'II', 'III', 'IV'] as const

export const tierName = (tier: number): string => `${inLang('Сложность')} ${ROMAN[tier]}`

export const outOf = (some: number, all: number): string => `${some} ${t('из', 'of')} ${all}`

export const NO_COUPONS_HERE = 'Гробро и Фахат не принимают Топливные купоны.'

/**
 * Colours shared by the domain windows; ink is the dark text laid on paper.
 */
export const TONE = { text: '#c8d8ff', ink: '#20140c', paper: '#f4eedc', grey: '#5c6078', night: '#16182a', black: '#010208' }
