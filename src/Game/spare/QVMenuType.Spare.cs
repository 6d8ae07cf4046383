namespace Game;

public static partial class QVMenuType
{
    public static List<QVType>? GetAllMenuTypesFor(QVKind kind) => kind == QVKind.None ? null : all.FindAll(type => KindOf(type) == kind);
}
