using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Points at the button that leads on while the player is new. There is a hand on each of these buttons; only the one whose turn
/// it is can be seen.
/// </summary>
public sealed class GuideHand : MyBehaviour
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    [Bound] private readonly Node hand = null!;
    [Bound(Optional = true)] private readonly Node? scout = null;

    /// <summary>1 on the home screen, 2 on the popup before a level.</summary>
    public int handId { get; set; }

    private static int FirstLevel => Switches.IsNewGuide ? 11 : 4;

    private static int LastLevel => Switches.IsNewGuide ? 11 : 6;

    public void Refresh()
    {
        var level = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        var guides = SaveDataMgr.S.GetData<GuideData>();
        hand.Active = level >= FirstLevel && level <= LastLevel && guides.handGuideUnlock && handId == GlobalVar.CurHandId;
        if (scout != null) scout.Active = level == LastLevel && guides.isShowTravelGuide;
    }

    /// <summary>Until the next refresh.</summary>
    public void HideGuide() => hand.Active = false;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        foreach (var change in (ReadOnlySpan<EventID>)[EventID.LevelPass, EventID.ChangeConfigLanguage, EventID.HandGuideUnlock, EventID.HandGuideRefresh])
            events.Register(change, (_, _) => Refresh());
        Refresh();
    }

    protected override void OnDestroy() => events.UnRegisterAll();
}
