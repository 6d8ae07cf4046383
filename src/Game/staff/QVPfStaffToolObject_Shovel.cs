/*
 * Relies on the base alone, so RunVisual has no effect here.
 */
namespace Game;

public sealed class QVPfStaffToolObject_Shovel : QVPfStaffToolObjectBase;
