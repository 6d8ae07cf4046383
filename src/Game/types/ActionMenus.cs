// What the player can do now, in the order of its buttons.
global using ActionMenus = System.Collections.Generic.List<(Game.QVActionMenuType.QVType, Game.QVActionMenuTypeParam)>;
