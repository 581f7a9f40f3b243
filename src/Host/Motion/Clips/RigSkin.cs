namespace Cardwise.Host;

/// <summary>The nodes of a rig that are seen while it wears this skin; those of its other skins are hidden.</summary>
public sealed record RigSkin(string Name, IReadOnlyList<string> Parts);
