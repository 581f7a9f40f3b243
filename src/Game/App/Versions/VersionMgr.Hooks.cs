using ZendaFramework;

namespace MainGame;

/// <remarks>Where a version that runs an experiment sorts its players into groups and reports them. This one runs none.</remarks>
public sealed partial class VersionMgr
{
    public override void OnSingletonInit() => EnumEventSystem.S.Register<LevelPass>(pass => Custom_HandleReportWithLevel(pass.Level));

    public void Custom_HandleGroup(bool isNewUser) { }

    public void Custom_HandleReportTagEvent() { }

    public void Custom_HandleReportWithLevel(int level) { }

    public void AutoHandleNewUser() { }

    public void AutoHandleOldUserUpgrade() { }
}
