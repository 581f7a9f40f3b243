using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Takes the word in the tray, gives its points and lets the board answer.</summary>
internal sealed class WordSubmitter(GamePanel panel)
{
    private const int LostWordSound = 8;
    private const float GoalSeconds = 0.8f;

    /// <summary>A star that never arrives at the medal does not keep it from the player.</summary>
    private const float StarPatience = 4;

    private readonly WordPraise praise = new(Engine.Current.Random);

    private LevelRun Run => panel.Run;

    private VantleGrid Grid => Run.Board.Grid;

    /// <summary>What the word would earn now.</summary>
    public int GetWordPoints() => panel.TESTScore > 0 ? panel.TESTScore : (int)(Grid.GetWordScore() * Run.GetMultiplier(isUsed: false));

    /// <summary>The word that the tray is taken for. Wild letters stand for what is of most use to the player.</summary>
    public string GetWord(string letters)
    {
        var words = PlayerArchitecture.S.GetModel<WordMapModel>().GetShownWords(letters);
        // QU is one letter for a goal, so a wild card that is its Q can make the word too short.
        if (Run.Goal is { Type: BonusGoalType.Word } goal) words = [.. words.OrderByDescending(word => GameHelper.SplitString(word).Count >= goal.Length)];
        return words.Find(word => Run.Quests?.Wants(word) == true)
            ?? PlayerArchitecture.S.GetSystem<BookShelfSystem>().TryGetLostWord(words, Run.Progress.findLostWords);
    }

    public async Task Submit()
    {
        var run = Run;
        var tray = Grid.GetSelectWord();
        if (tray.word.Length == 0 || !panel.SelectWordIsTrue()) return;
        if (Grid.CanSubmit() is var refusal && refusal != WordRefusal.None)
        {
            GamePanel.ShowToast(GetExplanation(refusal));
            return;
        }

        var submit = Take(tray);
        try
        {
            Announce(submit);
        }
        catch (Exception problem)
        {
            // The word is played, whatever a listener makes of it: the level has to end or to be saved.
            HostLog.Error("The answer to a word failed.", problem);
        }
        if (panel.TryGameOver()) return;
        EarlyRescue.Check(run, panel.Board.Cards, ComboEffect.PraiseSeconds).Forget();
        if (tray.HasType(CardType.Gloves)) WaitForGloves(run).Forget();
        var answer = ShowComboEffect(run, submit);
        // A replay that was saved for a booster must not keep one that is used by now.
        if (run.CanSave) RunStore.Save(run);
        else RunStore.Refresh(run);
        await answer;
    }

    private static string GetExplanation(WordRefusal refusal) => I18NMgr.S.GetCurrentLanguageStr(refusal switch
    {
        WordRefusal.AllGolden => LanguageDefine.GoldenCard_Des1,
        WordRefusal.Hearts => LanguageDefine.HeartCard_Des2,
        _ => LanguageDefine.SilverCard_Toast,
    });

    /// <summary>Records the word and its points; then the cards leave and all others answer.</summary>
    private WordSubmit Take(SelectWordData tray)
    {
        if (Run.IsOnRoad) SaveDataMgr.S.GetGameData().SetIsUseMagicGift(true);
        var submit = Read(tray);
        if (panel.TESTScore == 0) Run.GetMultiplier(isUsed: true);
        PlayerArchitecture.S.GetSystem<StatisticalSystem>().AddWordStatisticalDictionary(tray.word.Length, 1);
        Record(submit);
        Run.Reports.ReportWord(submit);
        CountHelpers();
        panel.Board.GlovesDelay = GetGloveWaitTime(submit);
        Run.Board.Accept(submit.Points);
        return submit;
    }

    private void Announce(WordSubmit submit)
    {
        panel.PlayAddScoreEffect(submit.Points);
        EnumEventSystem.S.Send(EventID.BonusRefresh);
        if (submit.LostWord != null) panel.LostWords.RemoveFindLostWord(submit.LostWord);
        new CardEvent_WordSubmitSuccess(submit.Tray, submit.Word, submit.Points).Send();
    }

    private WordSubmit Read(SelectWordData tray)
    {
        var books = PlayerArchitecture.S.GetSystem<BookShelfSystem>();
        var shelf = PlayerArchitecture.S.GetModel<BookShelfModel>();
        var word = panel.TESTLostWord != "" ? panel.TESTLostWord : GetWord(tray.word);
        var lost = shelf.IsUnlock() && !PlayedLanguage.S.IsForeign
            ? new[] { word, books.TryGetFormat_ENWord(word) }.FirstOrDefault(shelf.WordInBook)
            : null;
        var isNew = lost != null && !Run.Progress.findLostWords.Contains(lost);
        return new(tray, word, GetWordPoints(), lost, isNew, [.. Grid.GetShowSealCards().Select(seal => seal.Length)]);
    }

    private void Record(WordSubmit submit)
    {
        var progress = Run.Progress;
        progress.submitWordList.Add(submit.Word);
        progress.usedGoldenList.Add(submit.Tray.GetGoldNum());
        progress.usedSilverList.Add(submit.Tray.words.Count(card => card.IsSilverClone()));
        if (submit.Tray.HasType(CardType.Head))
        {
            progress.useHeadList.Add(submit.Tray.words.Count);
            progress.useHeadWordList.Add(submit.Tray.word);
        }
        if (!progress.findWords.Contains(submit.Word)) progress.findWords.Add(submit.Word);
        if (submit.IsNewLostWord) progress.findLostWords.Add(submit.LostWord!);
    }

    private void CountHelpers()
    {
        var (wildCards, pileCards) = (Grid.selectCards.Count(card => card.isWild), Grid.selectCards.Count(card => card.isExtra));
        Run.Progress.costWildNum += wildCards;
        Run.Progress.costExtraNum += pileCards;
        Run.Reports.ReportHelpers(wildCards, pileCards);
    }

    /// <summary>The medal, or else praise for the word.</summary>
    private async Task ShowComboEffect(LevelRun run, WordSubmit submit)
    {
        if (UIMgr.S.FindPanel<Guide3_BPanel>()?.IsStarGuide() == true)
        {
            Praise(ComboEffect.ComboType.StarEarned, 0, null, 0);
            return;
        }

        if (run.IsGoalReached(gameover: false) && !run.Progress.bonusCompleteEffect)
        {
            run.Progress.bonusCompleteEffect = true;
            using (run.Submits.Close())
            {
                var isSeen = new BonusGoalComplete(panel.Bonus.Medal.Position).Send();
                Tween.Delay(isSeen ? StarPatience : 0, () => panel.Bonus.PlayBonusAnim(true)).BindTo(panel.Board.Cards);
                await Wait.Seconds(GoalSeconds, panel.Board.Cards);
            }
            return;
        }

        // A head card leads its word out with a fanfare of its own.
        var sounds = submit.Tray.words[0].cardType != CardType.Head;
        if (submit.LostWord != null)
        {
            Praise(ComboEffect.ComboType.lostWord, 0, submit.LostWord, sounds ? LostWordSound : 0);
            return;
        }
        var isBusy = submit.OpensSeal || submit.Tray.HasType(CardType.Key) || submit.Tray.HasType(CardType.Gloves);
        var bracket = WordPraise.GetBracket(submit.Points);
        if (isBusy || bracket == 0) return;
        Praise(WordPraise.GetComboType(bracket), praise.GetComboIndex(submit.Points), null, sounds ? WordPraise.GetSound(bracket) : 0);
    }

    private static void Praise(ComboEffect.ComboType type, int index, string? word, int sound)
    {
        new WordsOfEncouragement(type, index, word).Send();
        if (sound > 0) AudioHelper.PlaySound(sound);
    }

    /// <summary>So long the other answers of a word take, before the gloves stir the letters.</summary>
    private static float GetGloveWaitTime(WordSubmit submit)
    {
        if (submit.Tray.HasType(CardType.Key)) return 2;
        if (submit.OpensSeal) return 1.5f;
        return submit.Tray.HasType(CardType.Shutter) || submit.Tray.HasType(CardType.ShutterMirror) ? 0.8f : 0;
    }

    private async Task WaitForGloves(LevelRun run)
    {
        using (run.Touch.Close()) await panel.Board.NewLetters;
    }
}
