namespace TableDataConfig;

/// <param name="adjustToken_an">Names the event to the attribution service; empty when it is not told.</param>
/// <param name="adjustToken_ios">Read by nothing.</param>
/// <param name="platform">The analytics platforms, in order: 1 and 2.</param>
public sealed record EventDataConfigClass(
    string eventName, [Issued] string adjustToken_an, [Issued] string adjustToken_ios, int[] platform);

/// <summary>Where each analytics event goes. One that is not here is sent only by those who name the platforms themselves.</summary>
public sealed class EventDataConfig : ConfigTable<string, EventDataConfigClass>;
