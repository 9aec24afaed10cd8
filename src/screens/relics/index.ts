// The screens of domains, relics and synthesis.
import './widgets/relic-widgets.ts'
import './widgets/detail-pane.ts'
import './widgets/widgets.en.ts'
