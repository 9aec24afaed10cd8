// A hero's abilities as seven nodes, each with its forms. The skill view, the databank and the details of a battle read them.
import { Cache } from '../../../../core/cache.ts'
import type { AbilityDef } from '../../../../core/content/abilities.ts'
import { FUSIONS } from '../../../../core/content/fusions.ts'
import { CHARS } from '../../../../core/content/heroes.ts'
import { getLang, inLang, isEn, tr } from '../../../../core/language.ts'
import type { Game } from '../../../../world/game.ts'
import { buildAbilityForm, type Shown } from './ability-form.ts'
import { buildContactForm, contactMatrix, noContactForm } from './contacts.ts'
import { SKILLS_INFO, type SkillInfoSpec } from './entries.ts'
import { buildFusionForm, fusionsOf, NO_FUSION } from './fusions.ts'
import { glossary, parseRichSegments } from './segments.ts'
import { type Standing, standingOf } from './standing.ts'
import {
  type AbilityKind,
  NODE_ORDER,
  type NodeId,
  ROMAN,
  SKILL_CATS,
  type SkillCategory,
  type SkillForm,
  TAG_LABELS,
  TARGET_TAGS,
} from './tables.ts'

export interface SkillNodeInfo {
  id: string
  /** An unknown node has no category and no forms; every other has a form at least. */
  cat?: SkillCategory
  forms: readonly SkillForm[]
}

/** A form that a kit may have, its text, and the label of its tab where that is not its name. */
type Variant = [ab: AbilityDef | undefined, kind: AbilityKind, spec: SkillInfoSpec | undefined, label?: string]

/** What has a name and a text, and no effects to tell. */
const plain = ({ name, text }: { name: string; text?: string }): AbilityDef => ({ name, text, target: 'self', fx: [] })

const chargeLabel = ({ short, name, lv }: AbilityDef): string => short ?? (lv ? `${name} ${ROMAN[lv - 1] ?? lv}` : name)

function variantsOf({ kit, kitId }: Shown, node: Exclude<NodeId, 'contact' | 'fusions'>): Variant[] {
  const texts = SKILLS_INFO[kitId] ?? {}
  switch (node) {
    case 'basic':
      return [
        [kit.basic, 'basic', texts.basic],
        [kit.enhSkill ? undefined : kit.enhanced, 'enhanced', texts.enhanced],
        [kit.arrow, 'basic', texts.arrow],
        [kit.nbasic, 'enhanced', texts.nbasic],
        ...[kit.zorerud ?? kit.vrakmor].flat().map((ab, i): Variant => [ab, 'enhanced', [texts.zorerud].flat()[i], ab?.short]),
        [kit.pbasic, 'enhanced', texts.pbasic],
        [kit.cue, 'basic', texts.cue],
        ...(kit.charged ?? []).map((ab, i): Variant => [ab, 'enhanced', texts.charged?.[i], chargeLabel(ab)]),
      ]
    case 'skill': {
      const stats = () => [['Применение', 'Миг Плолок'] as const]
      const glaiklor: Variant = [
        kit.glaiklorSkill && plain(kit.glaiklorSkill),
        'skill',
        { tag: 'Глайклор', stats, ...texts.glaiklorSkill },
      ]
      if (kit.skills?.length) return [...kit.skills.map((ab, i): Variant => [ab, 'skill', texts.skills?.[i]]), glaiklor]
      return [
        [kit.skill, 'skill', texts.skill],
        [kit.enhSkill ? kit.enhanced : undefined, 'skill', texts.enhanced],
        ...(['nskill', 'pskill', 'moon'] as const).map((slot): Variant => [kit[slot], 'skill', texts[slot]]),
        glaiklor,
      ]
    }
    case 'ult':
      return (['ult', 'grand'] as const).map((slot) => [kit[slot], 'ult', texts[slot]])
    case 'talent':
      return [[plain({ name: texts.talent?.name ?? inLang('Талант') }), 'talent', texts.talent]]
    case 'tech':
      return [[plain(kit.tech), 'tech', texts.tech]]
  }
}

function formsOf(shown: Shown, node: NodeId): SkillForm[] {
  const { g, kit, kitId } = shown
  if (node === 'contact') {
    const forms = kit.contact.map((approach, i) => buildContactForm(kitId, kit, approach, i))
    return forms.length ? forms : [noContactForm()]
  }
  if (node === 'fusions') {
    const forms = fusionsOf(kitId).map(({ id, member }) => buildFusionForm(g, member, id, FUSIONS[id]))
    return forms.length ? forms : [NO_FUSION]
  }
  const variants = variantsOf(shown, node).filter(([ab]) => ab)
  return variants.flatMap(([ab, kind, spec, label], i) =>
    ab ? buildAbilityForm(shown, kind, ab, spec, variants.length > 1 ? `${i + 1}. ${label ?? ab.name}` : undefined) : [],
  )
}

/** Labels are written in Russian alone. */
const inEnglish = (form: SkillForm): SkillForm => ({
  ...form,
  ...{ pill: tr(form.pill), badge: tr(form.badge), title: tr(form.title), tag: tr(form.tag) },
  ...{ full: tr(form.full), short: tr(form.short) },
  stats: form.stats.map(([label, value]) => [tr(label), tr(value)]),
})

const nodes = new Cache<SkillNodeInfo>(200)

/** All of the game that a node tells of, beside the hero's standing. */
function circumstances(g: Game | undefined, kitId: string, node: NodeId): unknown {
  if (!g) return null
  if (node !== 'fusions') return [g.state.name, g.state.gender]
  return fusionsOf(kitId).map(({ id }) => [
    g.state.bank.fusions.includes(id),
    FUSIONS[id].members.map((member) => (g.state.roster[member] ?? g.state.roster.grobrax)?.lvl),
  ])
}

/** A node is made once for what it shows. `standing` is for a hero who fights with other levels than the roster holds. */
function buildNode(
  g: Game | undefined,
  charKey: string,
  kitId: string,
  nodeId: string,
  lvPreview: number | null = null,
  standing: Standing = standingOf(g, charKey, kitId),
): SkillNodeInfo | null {
  const kit = CHARS[kitId]
  if (!kit) return null
  const id = NODE_ORDER.find((known) => known === nodeId)
  if (!id) return { id: nodeId, forms: [] }
  return nodes.get(JSON.stringify([getLang(), charKey, kitId, id, lvPreview, standing, circumstances(g, kitId, id)]), () => {
    const forms = formsOf({ g, charKey, kitId, kit, standing, preview: lvPreview }, id)
    return { id, cat: SKILL_CATS[id], forms: isEn() ? forms.map(inEnglish) : forms }
  })
}

export const SkillsInfo = {
  CATS: SKILL_CATS,
  ORDER: NODE_ORDER,
  TAG_LABELS,
  TARGET_TAGS,
  DATA: SKILLS_INFO,
  get TERMS() {
    return glossary()
  },
  buildNode,
  contactMatrix,
  parseRichSegments,
}
