namespace TrellCommon;

/// <summary>What a build says about itself.</summary>
public sealed record BuildInfo(
    bool IsDebug, bool ForceShowDebugger, string Market, string AppVersion, int AppCodeVersion, string BundleId, string BuildTime, string NotifyType);
