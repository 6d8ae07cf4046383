/*
 * Shows the icon and name of one thing. The name is set as a language key, not as finished text.
 */
using Engine;

namespace Game;

/// <summary>Picture and name of one thing.</summary>
public sealed class QVPfUIEntityItemInList : Component
{
    public Image? _imgEntityIcon;
    public QVLocalizeWithParam? _textEntityName;

    public void SetEntityType(QVEntityTypeContainer entityType)
    {
        _imgEntityIcon?.Sprite = Icons.Of(entityType);
        _textEntityName?.Term = QVLocaleHandler.KeyOfEntityType(entityType);
    }
}
