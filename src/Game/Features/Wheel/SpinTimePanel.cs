using ZendaFramework;

namespace MainGame;

/// <summary>Tells how long it is until the lucky wheel turns again, and goes when that time has come.</summary>
[UIInfoConfig(nameof(SpinTimePanel))]
public sealed class SpinTimePanel : AbstractPanel
{
    /// <summary>The last minute counts as a whole one, or it would read as none.</summary>
    private const int LastMinute = 60;

    [Bound] private readonly MyText time = null!;
    [Bound] private readonly MyButton gotBtn = null!, close = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        TweenHelper.AddTimer(-1, 1, ShowTime, Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, Leave);
        OnClick(close, Leave);
    }

    private void ShowTime()
    {
        var now = GameClock.S.SpinTime;
        var left = (int)(now.Date.AddDays(1) - now).TotalSeconds;
        if (left < 1 || SaveDataMgr.S.GetData<SpinData>().HasFree()) CloseSelfPanel("Close", 0);
        else time.Value = I18NMgr.GetCurStr(LanguageDefine.Home_Wheel_Pop_Noreward_Des, DateHelper.FormatLeftTimeShort(Math.Max(left, LastMinute)));
    }

    private void Leave()
    {
        AudioHelper.PlaySound(2);
        CloseSelfPanel("Close", 0);
    }
}
