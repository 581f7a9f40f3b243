using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The first levels have neither an extra pile nor boosters, and words of the player's own can leave letters that spell nothing.
/// Such a level says so and is dealt anew by itself. Where only words are left that he does not know, he can begin it anew.
/// </summary>
internal static class EarlyRescue
{
    private const float ReadSeconds = 4;

    /// <param name="owner">The cards of the run.</param>
    /// <param name="praiseSeconds">So long the last word is celebrated before the bad news comes.</param>
    public static async Task Check(LevelRun run, Node owner, float praiseSeconds = 0)
    {
        if (GamePanelHelper.HasExtraPile(run.gamePlayType) || run.IsOver || await HasWord(run.Board.Grid.GetCurUnClearedCard())) return;
        await Wait.Seconds(praiseSeconds, owner);
        if (run.IsOver) return;
        new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.no_word_left_toast), ReadSeconds).Send();
        await Wait.Seconds(ReadSeconds, owner);
        if (!run.IsOver) new GameRestart(RestartTerms.ForCoins).Send();
    }

    /// <summary>Whether taps can make any word that the submit button takes. What is in the tray can be taken back.</summary>
    private static Task<bool> HasWord(List<BaseCard> cards)
    {
        var covers = cards.ToDictionary(card => card, card => card.Above.Where(cards.Contains).ToArray());
        return PlayerArchitecture.S.GetModel<WordMapModel>().CanSpell(string.Concat(cards.Select(card => card.data.word)), word => CanTap(word, covers, []));
    }

    /// <summary>Whether taps can bring these letters into the tray, behind the cards that are there. Each card frees those beneath it.</summary>
    private static bool CanTap(string letters, Dictionary<BaseCard, BaseCard[]> covers, BaseCard[] tray) => letters.Length == 0
        || tray.Length < VantleSelectGrid.Slots && covers.Keys.Any(card =>
            (card.data.IsWild || letters.StartsWith(card.data.word, StringComparison.Ordinal)) && !tray.Contains(card)
            && covers[card].All(tray.Contains) && CanTap(letters[card.data.word.Length..], covers, [.. tray, card]));
}
