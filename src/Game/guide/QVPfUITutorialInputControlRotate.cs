/*
 * Adds nothing to its base; LookLesson fills it with a mouse.
 */
namespace Game;

public sealed class QVPfUITutorialInputControlRotate : QVPfUITutorialDialogBase;
