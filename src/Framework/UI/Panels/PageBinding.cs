/*
 * Fills a page's marked fields by reflection. Bind gets the field list of the page's runtime type
 * from FieldsOf, has Find look up a node for each, and stores that node or its first fitting
 * component. AbstractPage.AutoUIInit logs the names returned and takes an empty list for a whole
 * layout.
 */
using System.Reflection;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Fills the marked fields of pages from their node trees.</summary>
public static class PageBinding
{
    private static readonly Dictionary<Type, (FieldInfo Field, BoundAttribute Mark)[]> FieldsByType = [];

    /// <summary>Binds what is there and returns the paths that the tree lacks.</summary>
    public static List<string> Bind(Component page)
    {
        var missing = new List<string>();
        foreach (var (field, mark) in FieldsOf(page.GetType()))
        {
            var node = Find(page.Node, field, mark);
            // A node that lacks a component of the field's type counts as missing, just like an
            // absent node.
            object? value = field.FieldType == typeof(Node) ? node : node?.Components.FirstOrDefault(field.FieldType.IsInstanceOfType);
            if (value != null) field.SetValue(page, value);
            else if (!mark.Optional) missing.Add($"{(mark.Path == "" ? field.Name : mark.Path)} ({field.FieldType.Name})");
        }
        return missing;
    }

    private static Node? Find(Node root, FieldInfo field, BoundAttribute mark)
    {
        if (mark.Path != "") return mark.Path == "." ? root : root.Find(mark.Path);
        return FindByName(root, field.Name.TrimStart('_'));
    }

    private static Node? FindByName(Node root, string name)
    {
        foreach (var child in root.Children)
        {
            // Marks at both ends and letter case are ignored: the field _title finds the node
            // "+Title".
            if (string.Equals(child.Name.Trim('+', '#'), name, StringComparison.OrdinalIgnoreCase)) return child;
            // Depth first: a match deep below an earlier child wins over a later sibling.
            if (FindByName(child, name) is { } found) return found;
        }
        return null;
    }

    private static (FieldInfo, BoundAttribute)[] FieldsOf(Type type)
    {
        if (FieldsByType.TryGetValue(type, out var known)) return known;
        var fields = new List<(FieldInfo, BoundAttribute)>();
        // Reflection on a derived type leaves out private fields of its bases, so each level is
        // read by itself.
        for (var level = type; level != null && level != typeof(Component); level = level.BaseType)
        {
            foreach (var field in level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field.GetCustomAttribute<BoundAttribute>() is { } mark) fields.Add((field, mark));
        }
        return FieldsByType[type] = [.. fields];
    }
}
