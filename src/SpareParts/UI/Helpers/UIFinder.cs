using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Looks nodes up by their path and says in the log what is missing.</summary>
public static class UIFinder
{
    public static Node? FindTransform(Node? parent, string name)
    {
        var found = parent?.Find(name);
        if (found == null && parent != null) HostLog.Error("Error Not Find Obj:" + name);
        return found;
    }

    /// <summary>Null without a word when the node is there and has no such component.</summary>
    public static T? Find<T>(Node? parent, string name) where T : class => FindTransform(parent, name)?.Get<T>();

    public static T? FindInChild<T>(Node? parent, string childName, string nodeName) where T : class => Find<T>(FindTransform(parent, childName), nodeName);

    public static T? FindInChildChildren<T>(Node? parent, string childName, bool includeInactive) where T : class =>
        FindTransform(parent, childName)?.GetBelow<T>(includeInactive);
}
