using ZendaFramework;

namespace MainGame;

/// <remarks>Where a version that runs an experiment sorts its players into groups and reports them. This one runs none.</remarks>
public sealed partial class VersionMgr
{
    public override void OnSingletonInit() => EnumEventSystem.S.Register(EventID.LevelPass, OnLevelPass);

    public void Custom_HandleGroup(bool isNewUser) { }

    public void Custom_HandleReportTagEvent() { }

    public void Custom_HandleReportWithLevel(int level) { }

    public void AutoHandleNewUser() { }

    public void AutoHandleOldUserUpgrade() { }

    private void OnLevelPass(int key, object?[] args) => Custom_HandleReportWithLevel(ListHelper.TryGet<int>(args, 0));
}
