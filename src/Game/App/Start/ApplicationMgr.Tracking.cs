namespace MainGame;

/// <remarks>Some devices ask the player whether he may be followed across apps. This one has no such question.</remarks>
public sealed partial class ApplicationMgr
{
    public void RequestATTPermissions()
    {
    }

    public bool IsATTAuthorized() => false;

    public string GetATTStatusDescription() => "非iOS平台";
}
