/*
 * Loads an XML file, lets the caller edit its elements and saves it in place. An element is
 * described by a parent path, a name and attributes. GetElementRoot finds the parent,
 * GetExistingNode searches below it, and creating, updating and deleting build on these two.
 */
using System.Xml.Linq;
using System.Xml.XPath;
using Engine;

namespace Game;

/// <summary>Edits a platform's manifest: adds, changes and removes elements, which it knows by their attributes.</summary>
public static class VTXmlHandler
{
    public enum VTAttributeType { None = 0, Android = 1, Xmlns = 2, Tools = 3 }

    /// <summary>
    /// The type chooses the namespace when writing; searching ignores it.
    /// </summary>
    public sealed record VTXmlAttribute(string name, VTAttributeType type, string value);

    /// <summary>The path leads from the document to what it lies in, as "/manifest/application"; an empty one means the root.</summary>
    public sealed record VTXmlElement(string rootPath, string elementName, params VTXmlAttribute[] attributes);

    /// <summary>
    /// Attributes are stored under these full names, so a changed character would make them
    /// different attributes.
    /// </summary>
    static readonly XNamespace _android = "http://schemas.android.com/apk/res/android", _tools = "http://schemas.android.com/tools";

    public static void UpdateDocument(string filePath, Action<XDocument, XElement>? updates)
    {
        var document = XDocument.Load(filePath);
        updates?.Invoke(document, document.Root!);
        // Reached only when the updates didn't throw, so a failed edit leaves the file as it was.
        document.Save(filePath);
    }

    public static XElement? GetElementRoot(XElement root, VTXmlElement element)
    {
        if (element.rootPath == "") return root;
        // A path that leads nowhere gives null, as a malformed one does, but without a log entry.
        if (element.rootPath.StartsWith('/')) return root.XPathSelectElement(element.rootPath);
        Log.Write("Root Path must start with a'/'");
        return null;
    }

    /// <summary>
    /// Looks at any depth below the parent. Every wanted attribute must match in local name and
    /// value, while extra ones on the node don't matter; with none wanted, the first element of
    /// that name is taken.
    /// </summary>
    public static XElement? GetExistingNode(XElement root, VTXmlElement element) => GetElementRoot(root, element)?.Descendants(element.elementName)
        .FirstOrDefault(node => element.attributes.All(wanted => node.Attributes().Any(one => one.Name.LocalName == wanted.name && one.Value == wanted.value)));

    /// <summary>Beside its kin, or at the end; nothing when it is there already.</summary>
    public static void CreateElement(XElement root, VTXmlElement element, bool insertBefore)
    {
        if (GetExistingNode(root, element) is not null || GetElementRoot(root, element) is not { } parent) return;
        var node = new XElement(element.elementName);
        SetAttributes(node, element.attributes);
        // Kin may lie deeper than the parent's own children, and the new node then goes in beside
        // them.
        var kin = parent.Descendants(element.elementName);
        if (!kin.Any()) parent.Add(node);
        else if (insertBefore) kin.First().AddBeforeSelf(node);
        else kin.Last().AddAfterSelf(node);
    }

    public static void UpdateElement(XElement root, VTXmlElement element, VTXmlAttribute[] newAttributes, bool createIfNotFound, bool insertBefore)
    {
        // The old attributes find the node and the new ones are written over it; those not named
        // stay. A created node gets only the new ones.
        if (GetExistingNode(root, element) is { } node) SetAttributes(node, newAttributes);
        else if (createIfNotFound) CreateElement(root, element with { attributes = newAttributes }, insertBefore);
    }

    public static void DeleteNode(XElement root, VTXmlElement element) => GetExistingNode(root, element)?.Remove();

    public static void SetAttributes(XElement element, params ReadOnlySpan<VTXmlAttribute> attributes)
    {
        // Replaces an attribute of the same full name or adds it; a null value removes it.
        foreach (var one in attributes) element.SetAttributeValue(one.type switch
        {
            VTAttributeType.Android => _android + one.name,
            VTAttributeType.Tools => _tools + one.name,
            VTAttributeType.Xmlns => XNamespace.Xmlns + one.name,
            _ => one.name,
        }, one.value);
    }
}
