using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A hand at a book whose found words are worth coins. It goes at the next press.</summary>
[UIInfoConfig(nameof(GuideBookShelfRewardPanel))]
public sealed class GuideBookShelfRewardPanel : AbstractPanel
{
    [Bound] private readonly PointingHand hand = null!;

    public static void Open(int bookId) => UIMgr.S.OpenPanel<GuideBookShelfRewardPanel>(bookId);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        hand.Target = UIMgr.S.FindPanel<BookShelfPanel>()?.FindBook(ListHelper.TryGet<int>(args, 0))?.Node;
        if (hand.Target == null) CloseSelfPanel();
    }

    protected override void OnFrame()
    {
        if (GuidePress.IsNow) CloseSelfPanel();
    }
}
