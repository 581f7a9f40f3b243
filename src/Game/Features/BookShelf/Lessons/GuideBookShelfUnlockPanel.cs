using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Says for a moment when the book shelf opens; a tap on the books keeps it longer. Nothing opens it at present.</summary>
[UIInfoConfig(nameof(GuideBookShelfUnlockPanel))]
public sealed class GuideBookShelfUnlockPanel : AbstractPanel
{
    private const float StaySeconds = 2.5f;

    [Bound] private readonly MyButton bgBtn = null!, bookBtn = null!;

    private float closeTime = StaySeconds;

    /// <param name="place">Where the books stand in the world.</param>
    public static void Open(Vector2 place) => UIMgr.S.OpenTopPanel<GuideBookShelfUnlockPanel>(place);

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(bgBtn, CloseSelfPanel);
        OnClick(bookBtn, () => closeTime = StaySeconds);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        bookBtn.Node.Position = ListHelper.TryGet(args, 0, Vector2.Zero);
    }

    protected override void OnFrame()
    {
        closeTime -= Engine.Current.Clock.DeltaTime;
        if (closeTime <= 0) CloseSelfPanel();
    }
}
