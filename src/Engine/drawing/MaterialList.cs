using System.Collections.ObjectModel;

namespace Engine;

/// <summary>The materials of one renderer, which hears of every change.</summary>
public sealed class MaterialList(MeshRenderer owner) : Collection<Material>
{
    /// <summary>Puts these in place of the present ones; none of them stays when they are the same already.</summary>
    public void Set(params IReadOnlyList<Material> materials)
    {
        bool isSame = materials.Count == Count;
        for (int i = 0; isSame && i < Count; i++) isSame = this[i] == materials[i];
        if (isSame) return;
        // The new list may be a view of this one.
        Material[] kept = [.. materials];
        Clear();
        foreach (var material in kept) Add(material);
    }

    protected override void InsertItem(int index, Material item)
    {
        base.InsertItem(index, item);
        owner.HearOf(item);
    }

    protected override void SetItem(int index, Material item)
    {
        var old = this[index];
        base.SetItem(index, item);
        owner.HearOf(old);
        owner.HearOf(item);
    }

    protected override void RemoveItem(int index)
    {
        var old = this[index];
        base.RemoveItem(index);
        owner.HearOf(old);
    }

    protected override void ClearItems()
    {
        Material[] old = [.. this];
        base.ClearItems();
        foreach (var material in old) owner.HearOf(material);
    }
}
