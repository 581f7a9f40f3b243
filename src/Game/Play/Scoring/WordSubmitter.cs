using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Takes the word in the tray, gives its points and lets the board answer.</summary>
internal sealed class WordSubmitter(GamePanel panel)
{
    private const int LostWordSound = 8;

    private readonly WordPraise praise = new(Random.Shared);

    private LevelRun Run => panel.Run;

    private VantleGrid Grid => Run.Board.Grid;

    /// <summary>What the word would earn now.</summary>
    public int GetWordPoints() => Grid.GetWordScore();

    public void Submit()
    {
        var tray = Grid.GetSelectWord();
        if (tray.word.Length == 0 || !panel.SelectWordIsTrue()) return;
        if (Grid.CanSubmit() is var refusal && refusal != WordRefusal.None)
        {
            GamePanel.ShowToast(I18NMgr.S.GetCurrentLanguageStr(GetExplanation(refusal)));
            return;
        }

        var points = GetWordPoints();
        var word = PlayerArchitecture.S.GetModel<WordMapModel>().GetTrueWords(tray.word)[0];
        Record(tray, word);
        Run.Board.Accept(points);
        panel.PlayAddScoreEffect(points);
        EnumEventSystem.S.Send(EventID.CardEvent_WordSubmitSuccess, tray, word, points);
        if (Run.Board.IsWon)
        {
            panel.TryGameOver();
            return;
        }
        Praise(points);
        panel.ImmediateSave();
    }

    private static LanguageDefine GetExplanation(WordRefusal refusal) => refusal switch
    {
        WordRefusal.AllGolden => LanguageDefine.GoldenCard_Des1,
        WordRefusal.Hearts => LanguageDefine.HeartCard_Des2,
        _ => LanguageDefine.SilverCard_Toast,
    };

    private void Record(SelectWordData tray, string word)
    {
        var progress = Run.Progress;
        progress.submitWordList.Add(word);
        progress.usedGoldenList.Add(tray.GetGoldNum());
        progress.usedSilverList.Add(tray.words.Count(card => card.IsSilverClone()));
        if (tray.HasType(CardType.Head))
        {
            progress.useHeadList.Add(tray.words.Count);
            progress.useHeadWordList.Add(tray.word);
        }
        if (!progress.findWords.Contains(word)) progress.findWords.Add(word);
    }

    private void Praise(int points)
    {
        var bracket = WordPraise.GetBracket(points);
        if (bracket == 0) return;
        EnumEventSystem.S.Send(EventID.WordsOfEncouragement, WordPraise.GetComboType(bracket), praise.GetComboIndex(points));
        AudioHelper.PlaySound(WordPraise.GetSound(bracket));
    }
}
