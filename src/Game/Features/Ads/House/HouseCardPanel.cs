using System.Globalization;
using Cardwise.Host;
using Cardwise.Landscapes;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells something about a land that the player has reached. After a few seconds it can be closed, and that earns the reward.</summary>
[UIInfoConfig(nameof(HouseCardPanel))]
public sealed class HouseCardPanel : AbstractPanel
{
    private const int Seconds = 3;

    /// <summary>The land where the journey begins has nothing to tell.</summary>
    private const int FirstLand = 2;

    [Bound] private readonly PaintedLand picture = null!;
    [Bound] private readonly MyText title = null!, words = null!;
    [Bound("Sheet/Left")] private readonly Node left = null!;
    [Bound("Sheet/Left/Label")] private readonly MyText leftTxt = null!;
    [Bound] private readonly MyButton close = null!;

    private Action<bool>? callback;
    private bool isSeen;

    /// <param name="callback">Hears whether the reward is earned, in a later frame, or at once when the window closes or the program ends.</param>
    /// <returns>Null when the card did not open.</returns>
    public static Task<HouseCardPanel?> Open(Action<bool> callback) => UIMgr.S.OpenTopPanelAsync<HouseCardPanel>(callback);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        callback = ListHelper.TryGet<Action<bool>>(args, 0);
        ShowLand();
        CountDown().Forget();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, CloseSelfPanel);
        Engine.Current.Closing += OnWindowClosed;
        Engine.Current.Quitting += OnQuit;
    }

    protected override void OnClose() => AnswerLater().Forget();

    private void ShowLand()
    {
        var lands = this.GetSystem<LandSystem>();
        var land = Engine.Current.Random.Next(FirstLand, Math.Max(lands.GetCurBgIdByCurLevel(), FirstLand) + 1);
        picture.Show(land, LandView.Band);
        title.Value = lands.GetTitleByLandId(land);
        words.Value = I18NMgr.GetCurStr(TableMgr.S.tableCfg.GetDataConfig<LandConfig>().Get(land)!.turtle);
    }

    private async Task CountDown()
    {
        close.Node.Active = false;
        for (var second = Seconds; second > 0; second--)
        {
            leftTxt.Value = second.ToString(CultureInfo.InvariantCulture);
            await Wait.RealSeconds(1, Node);
        }
        isSeen = true;
        left.Active = false;
        close.Node.Active = true;
    }

    private async Task AnswerLater()
    {
        await Wait.NextFrame();
        Answer();
    }

    /// <summary>What is earned by now still gets into the account's copy. Nobody sees the rest of the card.</summary>
    private Task OnWindowClosed()
    {
        OnQuit();
        Engine.Current.Quitting -= OnQuit;
        return Task.CompletedTask;
    }

    private void OnQuit()
    {
        if (isSeen) Answer();
    }

    private void Answer()
    {
        Engine.Current.Closing -= OnWindowClosed;
        Engine.Current.Quitting -= OnQuit;
        var call = callback;
        callback = null;
        call?.Invoke(isSeen);
    }
}
