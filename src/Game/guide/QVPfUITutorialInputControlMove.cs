/*
 * Adds nothing to its base; WalkLesson fills it with walking keys.
 */
namespace Game;

public sealed class QVPfUITutorialInputControlMove : QVPfUITutorialDialogBase;
