// The screens of the supply hub, and the pet on the field.
