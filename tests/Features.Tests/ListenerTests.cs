/*
 * Opens and closes the game's panels over the home screen and again over a level, then checks for
 * listeners that closed panels left behind. Panels are found by reflection, so a new one is
 * covered by itself unless it needs an entry in Arguments.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ListenerTests : PlayedTest
{
    /// <summary>What those panels get that cannot open without it.</summary>
    private static readonly Dictionary<Type, Func<object?[]>> Arguments = new()
    {
        [typeof(BookInfoPanel)] = () => [1],
        [typeof(ChangeSaveDataPanel)] = () => [new ChangeSaveDataPanelData("1", 1, [])],
        [typeof(LandInfoPanel)] = () => [1],
        [typeof(ReminderCardPanel)] = () => [new Reminder(1, "", ""), UIMgr.S.FindPanel<HomePanel>()],
        [typeof(TaskPopPanel)] = () => [1, 0, 1],
    };

    [Fact]
    public void No_screen_listens_any_more_when_it_is_gone()
    {
        Begin(new(Level: 72));
        VisitAll();
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("StartBtn/Btn");
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitFor<GamePanel>();
        Game.Run(5);
        VisitAll();
        Game.Robot.PlayLevel();
        Game.WaitFor<SettlePanel>();
        Game.Run(5);
        Game.CheckListeners();
    }

    /// <summary>Opens every panel of the game over the present screen, as a lesson begins only over its own. The result has to be played for.</summary>
    private void VisitAll()
    {
        // A copy, because the live list changes with each panel opened.
        var below = UIMgr.S.activePanelInfoList.ToList();
        foreach (var panel in typeof(GamePanel).Assembly.GetTypes().Where(type => type != typeof(SettlePanel)))
        {
            // Skips types that are no panels and panels already open, which the cleanup would not
            // close.
            if (UIInfoConfigAttribute.Of(panel) is not { hashID: var id } || below.Exists(info => info.uiID == id)) continue;
            var isOpen = false;
            // Arguments are built at this moment, so a panel that needs the present HomePanel gets
            // the current one.
            UIMgr.S.OpenPanel(id, _ => { isOpen = true; }, Arguments.GetValueOrDefault(panel)?.Invoke() ?? []);
            Assert.True(Game.Host.RunUntil(() => isOpen), $"{panel.Name} does not open.");
            Game.Run(0.3f);
            // Closes whatever is new, including panels opened by the visited one.
            foreach (var info in UIMgr.S.activePanelInfoList.Except(below).ToList()) UIMgr.S.ClosePanelAsUIID(info.uiID);
        }
    }
}
