/*
 * Lists a kind's menu types; null for kinds other than these two.
 */
namespace Game;

public static partial class QVMenuType
{
    public static List<QVType>? GetAllMenuTypesFor(QVKind kind) => kind is QVKind.MainFood or QVKind.Beverages ? all.FindAll(type => KindOf(type) == kind) : null;
}
