/*
 * Places a small bubble at a tapped picture, keeps it inside the safe area and pops it up. A tap
 * on its button closes the bubble, loads the player's profile behind a loading panel and opens it.
 * When an id is missing or no profile comes back, a toast is sent instead.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A bubble at another player's picture that leads to his profile.</summary>
[UIInfoConfig(nameof(DCPlayerTipPanel))]
public sealed class DCPlayerTipPanel : AbstractPanel
{
    private const float PopSeconds = 0.1f;
    private const int LoadingSeconds = 10;

    [Bound] private readonly MyButton closeBtn = null!, btn = null!;
    [Bound] private readonly Node safeArea = null!, root = null!, bg = null!;

    private string? userId, userIdMd5;

    /// <param name="place">Where the picture stands in the world.</param>
    /// <param name="userIdMd5">The MD5 of the id.</param>
    public static void Open(Vector2 place, string? userId, string? userIdMd5) => UIMgr.S.OpenPanel<DCPlayerTipPanel>(place, userId, userIdMd5);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        root.Position = ListHelper.TryGet(args, 0, Vector2.Zero);
        (userId, userIdMd5) = (ListHelper.TryGet<string>(args, 1), ListHelper.TryGet<string>(args, 2));
        // Read after the world position is set, because the shift below depends on where the root
        // has landed.
        var x = root.AnchoredPosition.X;
        // How far the bubble would reach past the edge, with x measured from the middle. For a
        // bubble 400 wide, an area 1000 wide and x at 400 it is 200 - (500 - 400) = 100; at x 100
        // it is negative and becomes 0.
        var overflow = Math.Max(0, bg.Width / 2 - (safeArea.Width / 2 - MathF.Abs(x)));
        // The shift goes towards the middle: left on the right half, right on the left half.
        bg.AnchoredPosition = bg.AnchoredPosition with { X = x > 0 ? -overflow : overflow };
        root.Scale = new(0.6f);
        root.ScaleTo(1, PopSeconds).SetEase(Ease.OutBack);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(btn, OnBtnClick);
        OnClick(closeBtn, CloseSelfPanel);
    }

    private static void Apologise() => new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_toast1)).Send();

    private static async Task ShowProfile(string id)
    {
        LoadingPanel.Open(LoadingPanel.LoadingData, LoadingSeconds, PanelType.Auto);
        if (await PlayerArchitecture.S.GetSystem<ProfileSystem>().TryGetProfileData(id) is { } profile) ProfilePanel.Open(profile);
        else Apologise();
        // Reached after the profile as well as after the apology, so the loading panel does not
        // outlast an answer.
        UIMgr.S.ClosePanel<LoadingPanel>();
    }

    private void OnBtnClick()
    {
        CloseSelfPanel();
        if (string.IsNullOrEmpty(userId) || string.IsNullOrEmpty(userIdMd5)) Apologise();
        else ShowProfile(userId).Forget();
    }
}
