/*
 * Names four fence shapes; an unset value reads as Straight_NoCorner.
 */
namespace Game;

public enum QVFarmZoneFenceType { Straight_NoCorner = 0, Straight_OneCorner = 1, Straight_TwoCorner = 2, Corner = 3 }
