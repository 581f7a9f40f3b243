namespace MainGame;

/// <summary>When an effect of a card is seen.</summary>
internal enum EffectMoment
{
    /// <summary>Now and then, while the card lies face up.</summary>
    Idle,

    /// <summary>Once, as it arrives in the tray.</summary>
    Landing,

    /// <summary>As long as it lies in the tray.</summary>
    InTray,

    /// <summary>Once, as a heart meets its match.</summary>
    Mending,

    /// <summary>As long as the two lie in the tray.</summary>
    Paired,
}
