namespace MainGame;

/// <summary>Why a tapped card does not go into the tray.</summary>
public enum CardRefusal
{
    None,

    /// <summary>Another card lies over it.</summary>
    Covered,
    TrayFull,

    /// <summary>A lock waits for its key.</summary>
    Locked,

    /// <summary>A seal waits for a long word.</summary>
    Sealed,

    /// <summary>A shutter is shut until the next word.</summary>
    Shut,

    /// <summary>The tray has no room for both cards of a magnet pair.</summary>
    MagnetTrayFull,

    /// <summary>The other card of a magnet pair is covered.</summary>
    MagnetCovered,

    /// <summary>The other card of a magnet pair is gone.</summary>
    MagnetAlone,

    /// <summary>A mirror has nothing to repeat in an empty tray.</summary>
    MirrorFirst,

    /// <summary>A head card only starts a word.</summary>
    HeadNotFirst,
}
