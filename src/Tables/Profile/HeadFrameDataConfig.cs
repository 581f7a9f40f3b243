namespace TableDataConfig;

/// <param name="icon_path">Read by nothing.</param>
public sealed record HeadFrameDataConfigClass(int id, string icon, int icon_path);

/// <summary>The frames that a player can put round the avatar.</summary>
public sealed class HeadFrameDataConfig : ConfigTable<int, HeadFrameDataConfigClass>;
