namespace TableDataConfig;

public sealed record ABDefineConfigClass(
    int id, string gameDataTargetPath, string gameVersionMgrTargetPath, string gameReportEventsTargetPath,
    string reportEventsTargetPath);

/// <summary>Paths of a build module. Read by nothing.</summary>
public sealed class ABDefineConfig : ConfigTable<int, ABDefineConfigClass>;
