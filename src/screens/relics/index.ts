// The screens of domains, relics and synthesis.
import './widgets/relic-widgets.ts'
import './widgets/detail-pane.ts'
import './widgets/widgets.en.ts'
import './filter/drawer.ts'
import './filter/multi-pick.ts'
import './filter/templates.ts'
import './filter/filter.en.ts'
