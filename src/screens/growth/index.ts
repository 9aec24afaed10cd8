// The screens on which heroes and cones are raised.
import './salvage/index.ts'
