/*
 * Collects gains of cameras as they are announced and releases them as one flight when
 * CheckCollectCameras is called. The caller gets the flight's length to wait for. Init registers
 * the events and sets the visibility; RemoveEvent or Release ends the listening.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Lets the cameras that the player earned fly to their counter at the top of the home screen.</summary>
public sealed class HomePanel_Camera : MyBehaviour
{
    private const float FlySeconds = 1.4f;
    private const float MultipliedFlySeconds = 1.6f;

    private readonly EventRegister events = new(EnumEventSystem.S);
    private readonly Earnings cameras = new();

    public void Init()
    {
        events.Register(EventID.LevelPass, (_, _) => Refresh());
        events.Register<ItemNumChange>(OnItemNumChange);
        Refresh();
    }

    public void RemoveEvent() => events.UnRegisterAll();

    public void Release() => RemoveEvent();

    /// <summary>The seconds until they have arrived, 0 without any.</summary>
    public float CheckCollectCameras()
    {
        // Visibility is tested first, so a hidden counter leaves the gains untaken for a later
        // call.
        if (!Node.Active || cameras.Take() is not { } gain) return 0;
        CollectCameras(gain.Count);
        return gain.Multiple > 1 ? MultipliedFlySeconds : FlySeconds;
    }

    public void CollectCameras(int rewardCount) => new CameraFly(rewardCount).Send();

    /// <summary>The counter pops up for the first time.</summary>
    public void ShowLock(Action? onComplete)
    {
        Node.Active = true;
        // The present scale is taken as the final one, so call this only while the counter is at
        // rest.
        var rest = Node.Scale;
        Node.Scale = default;
        new Sequence()
            .Append(Node.ScaleTo(1.5f * rest, 0.25f))
            .Append(Node.ScaleTo(rest, 0.5f).SetEase(Ease.OutBounce))
            .AppendCall(() => onComplete?.Invoke())
            .BindTo(Node);
    }

    public void Refresh() => Node.Active = this.GetModel<JournalModel>().IsUnlock() && SaveDataMgr.S.GetData<GuideData>().IsComplete(JournalModel.GuideName);

    private void OnItemNumChange(ItemNumChange change)
    {
        // Changes without a reason are not noted and so never fly.
        if (change is { Item: ItemId.Camera, Reason: not (null or ItemReason.None) }) cameras.Note(change);
    }
}
