using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shown while a feature waits for the server.</summary>
[UIInfoConfig(nameof(LoadingPanel))]
public sealed class LoadingPanel : AbstractPanel
{
    // Two texts that are said in the player's language.
    public const string LoadingData = "loadingData";
    public const string CommitScore = "commitScore";

    private const int UsualTimeOut = 10;

    [Bound] private readonly MyText txt = null!;

    private float left;

    /// <param name="text">What the player waits for; one of the two above is said in his language.</param>
    /// <param name="seconds">After which it goes by itself; 0 for the usual time.</param>
    public static void Open(string text, int seconds = 0, PanelType band = PanelType.Top) =>
        UIMgr.S.OpenPanel<LoadingPanel>(band, null, text, seconds);

    public void SetTxt(string text) => txt.Value = text is LoadingData or CommitScore ? I18NMgr.GetCurStr(text) : text;

    protected override void OnPanelOpen(object?[]? args)
    {
        SetTxt(ListHelper.TryGet(args, 0, ""));
        left = ListHelper.TryGet<int>(args, 1) is > 0 and var seconds ? seconds : UsualTimeOut;
    }

    protected override void OnFrame()
    {
        left -= Engine.Current.Clock.DeltaTime;
        if (left <= 0) CloseSelfPanel();
    }
}
