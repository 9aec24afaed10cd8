// Bug reports and the debug menus.
