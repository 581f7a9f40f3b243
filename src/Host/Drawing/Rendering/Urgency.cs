namespace Cardwise.Host;

/// <summary>How soon the pixels of a picture are needed.</summary>
internal enum Urgency
{
    /// <summary>In this frame.</summary>
    Now,

    /// <summary>It is a mere shimmer, or there in another size: nobody misses it for a few frames.</summary>
    Whenever,

    /// <summary>It is still unseen, and what fades in with it waits for it.</summary>
    BeforeFadingIn,
}
