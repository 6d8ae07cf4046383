/*
 * Adds nothing to the base: it only shows and hides.
 */
namespace Game;

public sealed class QVPfStaffToolObject_Sack : QVPfStaffToolObjectBase;
