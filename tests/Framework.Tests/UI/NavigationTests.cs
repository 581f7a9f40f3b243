/*
 * Tests the ways of opening that tie panels to one another: the dialog queue, the panel chain,
 * pages attached to a panel, and transitions. It uses the small panels and layouts that PanelTest
 * prepares. MissingPanel has no layout and stands for a load that fails, which must not block what
 * comes after it. Loading takes frames, so the tests step LoadTime before they look.
 */
using Cardwise.Host;
using Xunit;

namespace ZendaFramework.Tests;

/// <summary>Ways to open panels one after another.</summary>
public sealed class NavigationTests : PanelTest
{
    [Fact]
    public void Queued_dialogs_come_one_at_a_time_and_none_holds_up_the_others()
    {
        UIMgr.S.OpenDialogPanel<APanel>();
        UIMgr.S.OpenDialogPanel<MissingPanel>();
        UIMgr.S.OpenDialogPanel<BPanel>();
        // A second request for a dialog that already waits gives null. The empty list at the end
        // shows that BPanel did not come twice.
        Assert.Null(UIMgr.S.OpenDialogPanel<BPanel>());
        Frames(LoadTime);
        Assert.NotNull(UIMgr.S.FindPanel<APanel>());
        Assert.Null(UIMgr.S.FindPanel<BPanel>());

        UIMgr.S.ClosePanel<APanel>();
        // Twice the load time, because MissingPanel has to fail before BPanel gets its turn.
        Frames(2 * LoadTime);
        Assert.NotNull(UIMgr.S.FindPanel<BPanel>());
        UIMgr.S.ClosePanel<BPanel>();
        Frames(LoadTime);
        Assert.Empty(UIMgr.S.activePanelInfoList);
    }

    [Fact]
    public void Only_the_last_panel_of_a_chain_is_seen()
    {
        var chain = new PanelChain();
        chain.Open(IdOf<APanel>(), null);
        chain.Open(IdOf<BPanel>(), null);
        Frames(LoadTime);
        // APanel stays open below and only loses its visible flag, so closing the top one can show
        // it again without loading.
        Assert.Equal((false, true), (IsSeen<APanel>(), IsSeen<BPanel>()));

        chain.CloseTopPanel();
        Frames(1);
        Assert.Null(UIMgr.S.FindPanel<BPanel>());
        Assert.True(IsSeen<APanel>());

        static bool IsSeen<T>() where T : AbstractPanel => UIMgr.S.FindPanel<T>()!.customVisibleFlag;
    }

    [Fact]
    public void A_single_page_is_shared_and_lives_with_its_panel()
    {
        var panel = Open<APanel>();
        var pages = new List<AbstractPage?>();
        panel.AttachPage(IdOf<BPanel>(), panel.Node, pages.Add, singleton: true);
        panel.AttachPage(IdOf<BPanel>(), panel.Node, pages.Add, singleton: true);
        // No frame is stepped before this, so both callbacks must have run inside AttachPage.
        Assert.Same(pages[0], pages[1]);
        Assert.Same(pages[0], panel.GetPage(IdOf<BPanel>()));
        Assert.True(pages[0]!.hasOpen);

        // Closing the page closes the panel that holds it, which is why no active panel is left.
        pages[0]!.CloseSelfPanel();
        Frames(1);
        Assert.False(pages[0]!.IsAlive);
        Assert.Empty(UIMgr.S.activePanelInfoList);
    }

    [Theory]
    [InlineData(true, typeof(ColorFadeTransition))]
    [InlineData(false, typeof(ColorFadeTransition))]
    [InlineData(true, typeof(FadeInOutAction))]
    [InlineData(true, null)]
    [InlineData(false, null)]
    public void A_transition_uncovers_the_screen_whether_the_next_panel_comes_or_not(bool exists, Type? effect)
    {
        var old = Open<APanel>();
        TransitionHelper.CreateBuilder().SetNextPanelUIID(exists ? IdOf<BPanel>() : IdOf<MissingPanel>()).SetPrePanel(old).SetNeedClosePrePanel(true)
            .SetTransitionAction(effect == null ? null : (ITransitionAction?)Activator.CreateInstance(effect)).Open();
        // Enough frames for the cover to come, the load to succeed or fail, and the cover to go.
        // The old panel is closed in either case, and the transition panel must not stay on the
        // screen.
        Frames(40);
        Assert.Null(UIMgr.S.FindPanel<APanel>());
        Assert.Equal(exists, UIMgr.S.FindPanel<BPanel>() != null);
        Assert.Null(UIMgr.S.FindPanel((int)EngineUI.TransitionPanel));
    }

    private static int IdOf<T>() => UIInfoConfigAttribute.Of(typeof(T))!.hashID;
}
