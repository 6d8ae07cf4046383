/*
 * Finds the template key for a city, player, customer or staff member and has the object made.
 * City and player come from CreateObject as new copies without the pool's hooks, and a type other
 * than the one named gives null. Customers and staff go through KeyOf and _Popup to PopupObject,
 * which prefers a returned object to a new one; they come back through ReturnObject.
 */
using Engine;

namespace Game;

/// <summary>The city and its characters by their kind.</summary>
public sealed partial class ObjectPoolManager
{
    /// <summary>A new city. It does not go back to the pool.</summary>
    public T? CreateCity<T>(DescriptorElement.QVCityType type, SceneObject? parent) where T : class =>
        type == DescriptorElement.QVCityType.City1 ? CreateObject<T>(QVObjectPoolItemType.QVPfCity1, parent) : null;

    /// <summary>A new player. It does not go back to the pool.</summary>
    public T? CreatePlayerCharacter<T>(DescriptorElement.QVCharacterType type, SceneObject? parent) where T : class =>
        type == DescriptorElement.QVCharacterType.PlayerCharacter1 ? CreateObject<T>(QVObjectPoolItemType.QVPfMainCharacter1, parent) : null;

    public T? PopupCustomer<T>(DescriptorElement.QVCustomerType type, SceneObject? parent) where T : class => _Popup<T>(KeyOf(type), parent);
    public T? PopupStaff<T>(QVStaffType.QVKind role, SceneObject? parent) where T : class => _Popup<T>(KeyOf(role), parent);

    /// <summary>
    /// Carries the distance from Customer1 over to the keys: the type two after Customer1 gets the
    /// key two after QVPfNPCCustomer1. Both enums must therefore list the customers in the same
    /// order and without gaps. A type that is no customer gives None, and so no object.
    /// </summary>
    public static QVObjectPoolItemType KeyOf(DescriptorElement.QVCustomerType type) => DescriptorElement.IsCustomerTypeCustomer(type)
        ? QVObjectPoolItemType.QVPfNPCCustomer1 + (type - DescriptorElement.QVCustomerType.Customer1) : QVObjectPoolItemType.None;

    public static QVObjectPoolItemType KeyOf(QVStaffType.QVKind role) => role switch
    {
        QVStaffType.QVKind.Farmer => QVObjectPoolItemType.QVPfStaff_Farmer,
        QVStaffType.QVKind.RanchKeeper => QVObjectPoolItemType.QVPfStaff_RanchKeeper,
        QVStaffType.QVKind.Fisher => QVObjectPoolItemType.QVPfStaff_Fisher,
        QVStaffType.QVKind.Hauler => QVObjectPoolItemType.QVPfStaff_Hauler,
        QVStaffType.QVKind.FoodProcessingWorker => QVObjectPoolItemType.QVPfStaff_FoodProcessingWorker,
        QVStaffType.QVKind.Chef => QVObjectPoolItemType.QVPfStaff_Chef,
        QVStaffType.QVKind.Cashier => QVObjectPoolItemType.QVPfStaff_Cashier,
        QVStaffType.QVKind.Server => QVObjectPoolItemType.QVPfStaff_Server,
        QVStaffType.QVKind.Cleaner => QVObjectPoolItemType.QVPfStaff_Cleaner,
        _ => QVObjectPoolItemType.None,
    };
}
