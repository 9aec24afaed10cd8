// The screens on which heroes and cones are raised.
//
// What they share stands in widgets/: the screen of a level (up-screen.ts), its panel (`drawUpPanel`, from an `UpPanelSpec`) in
// three forms (forms.ts), what the main button does about a shortage (shortage.ts, sources.ts), the report of an ascension
// (ascended.ts).
import './widgets/panel.ts'
import './hero/level-up.ts'
import './cones/index.ts'
import './salvage/index.ts'
import './defeat.ts'
import './widgets/widgets.en.ts'
import './hero/hero.en.ts'
import './traces/traces.en.ts'
