// One cone: its effect as text, its page, and the choice of its wearer.
import '../../../shell/widgets/cone-lines.ts'
import './view.ts'
import './wearer.ts'
import './cones.en.ts'
