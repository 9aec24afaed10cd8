// The screens on which heroes and cones are raised.
import './salvage/index.ts'
//
// What they share stands in widgets/: the panel (`drawUpPanel`, from an `UpPanelSpec`) and its three forms (forms.ts), what the
// main button does about a shortage (shortage.ts, sources.ts), the report of an ascension (ascended.ts), a question (question.ts).
import './widgets/panel.ts'
import './widgets/sources.ts'
import './hero/level-up.ts'
import './traces/section.ts'
import './traces/notices.ts'
import './widgets/widgets.en.ts'
import './hero/hero.en.ts'
import './traces/traces.en.ts'
