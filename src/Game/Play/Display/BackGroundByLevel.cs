using ZendaFramework;

namespace MainGame;

/// <summary>Keeps the land on its node, or the first one below it, that in which the player is.</summary>
public sealed class BackGroundByLevel : MyBehaviour
{
    private readonly EventRegister events = new(EnumEventSystem.S);

    public void RefreshAll() => Node.GetBelow<LandGround>()!.Land = this.GetSystem<LandSystem>().GetCurBg();

    protected override void OnEnable()
    {
        events.Register(EventID.RefreshBg, (_, _) => RefreshAll());
        events.Register(EventID.ChangeConfigLanguage, (_, _) => RefreshAll());
        RefreshAll();
    }

    protected override void OnDisable() => events.UnRegisterAll();
}
