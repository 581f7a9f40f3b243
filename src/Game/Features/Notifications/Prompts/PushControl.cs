using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A row that leads to the device's notification settings. This version has no use for it, so it takes no room.</summary>
public sealed class PushControl : MyBehaviour
{
    [Bound("Root")] private readonly Node root = null!;
    [Bound("Root")] private readonly MyButton myButton = null!;
    [Bound(".")] private readonly LayoutItem layoutElement = null!;

    private readonly DeviceSettingsVisit visit = new();

    /// <summary>The screen that it stands on, for the reports.</summary>
    public int Origin { get; set; }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        myButton.AddListener(() => visit.Offer(Origin, Origin));
        EnumEventSystem.S.Register(EventID.OnApplicationContinue, OnContinue);
        Refresh();
    }

    protected override void OnDestroy() => EnumEventSystem.S.UnRegister(EventID.OnApplicationContinue, OnContinue);

    private void Refresh()
    {
        layoutElement.PreferredHeight = 0;
        Node.Size = Node.Size with { Y = 0 };
        root.Active = Node.Active = false;
    }

    private void OnContinue(int key, object?[] args)
    {
        Refresh();
        visit.End();
    }
}
