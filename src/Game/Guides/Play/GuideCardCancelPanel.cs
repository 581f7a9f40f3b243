using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Points at a card in the tray that can be taken back, until the next press.</summary>
[UIInfoConfig(nameof(GuideCardCancelPanel))]
public sealed class GuideCardCancelPanel : AbstractPanel
{
    [Bound] private readonly Node guide = null!, light = null!;

    public static void Open(Node card) => UIMgr.S.OpenPanel<GuideCardCancelPanel>(card);

    /// <summary>For a layout with a button.</summary>
    public void OnGotitBtn() => CloseSelfPanel();

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        if (ListHelper.TryGet<Node>(args, 0) is not { } card) return;
        guide.Position = guide.Position with { Y = card.Position.Y };
        light.Position = card.Position;
    }

    protected override void OnFrame()
    {
        if (GuidePress.IsNow) CloseSelfPanel();
    }
}
