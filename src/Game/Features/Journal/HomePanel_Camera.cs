using ZendaFramework;

namespace MainGame;

/// <summary>Lets the cameras that the player earned fly to their counter at the top of the home screen.</summary>
public sealed class HomePanel_Camera : MyBehaviour
{
    private const int NoReason = -1;
    private const float FlySeconds = 1.4f;
    private const float MultipliedFlySeconds = 1.6f;

    private readonly EventRegister events = new(EnumEventSystem.S);
    private readonly Earnings cameras = new();

    public void Init()
    {
        events.Register(EventID.LevelPass, (_, _) => Refresh());
        events.Register(EventID.ItemNumChange, OnItemNumChange);
        Refresh();
    }

    public void RemoveEvent() => events.UnRegisterAll();

    /// <summary>The seconds until they have arrived, 0 without any.</summary>
    public float CheckCollectCameras()
    {
        if (!Node.Active || cameras.Take() is not { } gain) return 0;
        EnumEventSystem.S.Send(EventID.CameraFly, gain.Count);
        return gain.Multiple > 1 ? MultipliedFlySeconds : FlySeconds;
    }

    private void Refresh() => Node.Active = this.GetModel<JournalModel>().IsUnlock() && SaveDataMgr.S.GetData<GuideData>().IsComplete("guide_journal");

    private void OnItemNumChange(int key, object?[] args)
    {
        if (ListHelper.TryGet<int>(args, 0) == ItemId.Camera && ListHelper.TryGet(args, 4, NoReason) != NoReason) cameras.Note(args);
    }
}
