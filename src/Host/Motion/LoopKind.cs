namespace Cardwise.Host;

public enum LoopKind
{
    /// <summary>Every cycle begins where the first one began.</summary>
    Restart,

    /// <summary>Every second cycle runs backwards.</summary>
    Yoyo,

    /// <summary>Every cycle begins where the last one ended. A sequence restarts instead.</summary>
    Incremental,
}
