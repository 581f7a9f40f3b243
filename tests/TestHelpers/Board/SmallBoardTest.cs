using System.Runtime.CompilerServices;
using Cardwise.Host;
using Game.Tests.Board;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A player on his way to level 30, who is dealt boards of a few open cards.</summary>
public abstract class SmallBoardTest : PlayerTest
{
    protected const int Level = 30;
    protected const string Today = "20250806";

    protected SmallBoardTest()
    {
        KnownLessons.Learn();
        Arrive(Level);
        SetLevel(Level);
    }

    protected static GamePanel Screen => UIMgr.S.FindPanel<GamePanel>()!;

    protected static LevelRun Run => Screen.Run;

    protected static LevelsData Levels => Data<LevelsData>();

    protected static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    /// <summary>The board's card with that letter.</summary>
    protected static CardMono View(string letter) => Screen.Board.GetMono(Run.Board.Grid.GetAllItems().Find(card => card.data.word == letter)!);

    protected static T System<T>() where T : class, ISystem, new() => PlayerArchitecture.S.GetSystem<T>();

    protected static bool IsOpen<T>() where T : AbstractPanel => UIMgr.S.FindPanel<T>() is { hasOpen: true };

    protected static void SetLevel(int level)
    {
        Levels.lanCurLevel[Levels.configLanguage] = level;
        Levels.SetDataDirty();
        Data<LandData>().SetCurBg(System<LandSystem>().GetCurBgIdByCurLevel());
    }

    /// <summary>Of a challenge that the player needs no words about.</summary>
    protected static void SetQuests(params int[] quests)
    {
        System<DailyChallengeSystem>().todayChallengeConfig = new() { date = Today, task = [.. quests] };
        Data<DailyChallengeData>().SetShowedDCGuide(true);
        Data<DailyChallengeData>().SetShowedDCGuideMap(Today);
    }

    protected static void Deal(string letters, int level = Level, GamePlayType playType = GamePlayType.Normal, string day = Today) =>
        GameUIHelper.OpenGamePanel(System<LevelSystem>().GetLevelConfig(level), CreateDeal(letters, day), playType: playType);

    protected static GridData CreateDeal(string letters, string day = Today)
    {
        var cards = letters.Select((letter, i) =>
            new CardData(1, 130 * (i % 7) - 390, -200 * (i / 7), $"{letter}", CardType.Normal, "", i, LetterRule.Fixed) { UID = Levels.GetUID() });
        return new() { name = day, data = [.. cards], wordScoreValue = 1 };
    }

    /// <summary>Opens a board with special cards, written as for <see cref="Deals"/>.</summary>
    protected void OpenCards(string cards)
    {
        var deal = Deals.Read(cards);
        foreach (var card in deal.data) (card.UID, card.posX) = (Levels.GetUID(), card.posX - 390);
        GameUIHelper.OpenGamePanel(System<LevelSystem>().GetLevelConfig(Level), deal);
        WaitForDeal();
    }

    /// <summary>Deals, or goes on with what was saved, and waits until the cards can be taken.</summary>
    protected void Open(string letters, int level = Level, GamePlayType playType = GamePlayType.Normal, string day = Today)
    {
        Deal(letters, level, playType, day);
        WaitForDeal();
    }

    protected void WaitForDeal() => WaitFor(() => IsOpen<GamePanel>() && Screen.CanTouch());

    protected void WaitFor(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        Assert.True(Host.RunUntil(condition, 20), $"Waited in vain for {what}");

    protected void Spell(string word)
    {
        foreach (var letter in word)
        {
            Host.Tap(Screen.Board.GetMono(Run.Board.GetPlayable().Find(card => !card.isExtra && card.data.word == $"{letter}")!).Node);
            Host.Run(0.35f);
        }
    }

    protected void Play(string word)
    {
        Spell(word);
        Host.Tap(Screen.Submit.Node);
    }

    /// <summary>A touchpad's click begins and ends within one frame.</summary>
    protected void ClickShortly(Node part)
    {
        Host.Engine.Pointer.MoveTo(part.Position);
        Host.Engine.Pointer.Press();
        Host.Engine.Pointer.Release();
        Host.Step();
    }

    /// <summary>Clicks on a button of the play screen without a pause. None of the clicks may reach it, not even one that is held when the wait ends.</summary>
    /// <returns>The seconds that it took.</returns>
    protected float ClickUntil(Func<bool> condition)
    {
        var (clock, button) = (Host.Engine.Clock, Screen.Node.FindBelow("+SettingBtn")!);
        var start = clock.UnscaledTime;
        while (!condition())
        {
            ClickShortly(button);
            Host.Press(button.Position);
            Host.RunUntil(condition, 0.1f);
            Host.Release();
            Assert.True(clock.UnscaledTime < start + 20);
        }
        Host.Step(2);
        Assert.False(UIMgr.S.IsOpenOrLoading<GameSettingPanel>());
        return clock.UnscaledTime - start;
    }

    protected void Leave()
    {
        TapOn<GamePanel>("+SettingBtn");
        TapOn<GameSettingPanel>("+ReturnBtn");
        Assert.Null(Screen);
    }

    /// <summary>Fills with what analytics hear from now on.</summary>
    protected static List<string> ListenToReports() => ScriptedAnalytics.Install().Heard;
}
