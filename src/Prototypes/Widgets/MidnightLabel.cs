namespace MainGame;

/// <summary>Lets the text on its node count down to the next midnight of some clock.</summary>
public abstract class MidnightLabel : MyBehaviour
{
    private float sinceTick;

    protected abstract DateTime Now { get; }

    public override void AutoRefresh() => Get<MyText>()!.Value = Countdown.ToMidnight(Now);

    protected override void OnStart() => AutoRefresh();

    protected override void OnFrame()
    {
        sinceTick += Engine.Current.Clock.DeltaTime;
        if (sinceTick <= 1) return;
        sinceTick = 0;
        AutoRefresh();
    }
}
