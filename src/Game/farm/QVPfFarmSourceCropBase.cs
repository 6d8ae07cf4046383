/*
 * Gives crops a common type, with all behaviour taken from QVPfFarmSourceBase.
 */
namespace Game;

public class QVPfFarmSourceCropBase : QVPfFarmSourceBase;
