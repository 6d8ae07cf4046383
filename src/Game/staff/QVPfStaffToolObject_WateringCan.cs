/*
 * Shows and hides through the base; its visual hooks stay empty.
 */
namespace Game;

public sealed class QVPfStaffToolObject_WateringCan : QVPfStaffToolObjectBase;
