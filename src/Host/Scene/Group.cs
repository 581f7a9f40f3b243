namespace Cardwise.Host;

/// <summary>Fades and switches taps for a node with all below it.</summary>
public sealed class Group : Component
{
    /// <summary>Nobody has read what asks something sooner, and who clicks on for so long means it.</summary>
    private const float ReadSeconds = 0.35f, LongestWait = 1.5f;

    public float Alpha { get; set; } = 1;

    /// <summary>It came with alpha 0, and whatever its alpha is now, it stays unseen until its pictures are painted.</summary>
    public bool IsHeldBack { get; internal set; }

    /// <summary>Off: buttons and inputs below do not react, but still stop taps from falling through.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>When what is below came to ask or cost something, in <see cref="Pointer.Time"/>. Clicks that go on from before are not meant for it.</summary>
    public double AsksSince { get; set; } = double.NegativeInfinity;

    /// <summary>Whoever closes one popup after the other may click on.</summary>
    public bool IsWayOut { get; set; }

    /// <summary>Off: taps fall through everything below. A group with alpha 0 still blocks unless this is off.</summary>
    public bool BlocksTaps { get; set; } = true;

    /// <summary>Groups further up do not count for this one.</summary>
    public bool IgnoresParentGroups { get; set; }

    /// <summary>Whether all groups that count for a node let it react.</summary>
    public static bool AllowsInput(Node node) => All(node, static group => group.Interactable);

    /// <summary>Whether all of them let it hear of a press where clicks have gone on for so many seconds.</summary>
    internal static bool AllowsPress(Node node, double goneOn)
    {
        var wait = All(node, static group => !group.IsWayOut) ? Math.Clamp(goneOn, ReadSeconds, LongestWait) : ReadSeconds;
        return All(node, group => Engine.Current.Pointer.Time - group.AsksSince > wait);
    }

    private static bool All(Node node, Func<Group, bool> allows)
    {
        for (var above = node; above != null; above = above.Parent)
        {
            if (above.Get<Group>() is not { IsRunning: true } group) continue;
            if (!allows(group)) return false;
            if (group.IgnoresParentGroups) return true;
        }
        return true;
    }
}
