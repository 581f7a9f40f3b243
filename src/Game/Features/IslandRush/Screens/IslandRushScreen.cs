using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A screen of the island race. None has room for the banner, which comes back when it closes.</summary>
public abstract class IslandRushScreen : AbstractPanel
{
    protected IslandRushModel Model => this.GetModel<IslandRushModel>();

    protected IslandRushSystem Race => this.GetSystem<IslandRushSystem>();

    protected string PrizeText => I18NMgr.GetCurStr(LanguageDefine.island_rush_text2, Figures.Write(Model.GetTotalCoinPool()));

    /// <summary>Lets in what the home screen has held back while the race was shown.</summary>
    protected static void ComeHome()
    {
        if (UIMgr.S.IsBackHomePanel()) UIMgr.S.FindPanel<HomePanel>()?.HomeRefreshAnim();
    }

    /// <summary>Gives an avatar the looks of a racer.</summary>
    protected static Node Dress(Node avatar, IslandRushBotData racer)
    {
        avatar.Active = true;
        var head = avatar.Get<PlayerHeadItem>()!;
        head.SetHeadById(racer.headId);
        head.SetFrameById(racer.frameId);
        return avatar;
    }

    /// <summary>It grows from nothing to the size that it has.</summary>
    protected static Tween PopUp(Node node, float seconds = 0.3f)
    {
        var size = node.Scale;
        node.Scale = default;
        return node.ScaleTo(size, seconds).SetEase(Ease.OutBack);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        GameAdMgr.S.HideBannerWhileOpen(this);
    }
}
