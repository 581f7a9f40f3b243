using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ListenerTests : PlayedTest
{
    [Fact]
    public void No_screen_listens_any_more_when_it_is_gone()
    {
        Begin(new(Level: 72));
        Visit<ShopPanel>();
        Visit<SpinPanel>();
        Visit<ProfilePanel>();
        Visit<SettingPanel>();
        Visit<HowToPlayPanel>();
        Visit<IslandRushStartPanel>();
        Visit<TopTaskPanel>();
        Visit<LandPanel>();
        Visit<BookShelfPanel>();
        Visit<DeepDiveJourneyPanel>();
        Visit<JournalHowToPlayPanel>();
        Visit<DailyChallengeInfoPanel>();
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("StartBtn/Btn");
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitFor<GamePanel>();
        Game.Robot.PlayLevel();
        Game.WaitFor<SettlePanel>();
        Game.Run(5);
        Game.CheckListeners();
    }

    private void Visit<T>() where T : AbstractPanel
    {
        UIMgr.S.OpenPanel<T>();
        Game.WaitFor<T>();
        Game.Run(2);
        UIMgr.S.ClosePanel<T>();
    }
}
