/*
 * Tells the callers' regular levels from special missions in level events.
 */
namespace Game;

public enum QVLogLevelType { Regular = 0, SpecialMission = 1 }
