using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The first levels have neither an extra pile nor boosters, and words of the player's own can leave letters that spell nothing.
/// Such a level says so and is dealt anew by itself.
/// </summary>
internal static class EarlyRescue
{
    private const float ReadSeconds = 2;
    private const int FewCards = 6;

    /// <param name="owner">The cards of the run.</param>
    /// <param name="praiseSeconds">So long the last word is celebrated before the bad news comes.</param>
    public static async Task Check(LevelRun run, Node owner, float praiseSeconds = 0)
    {
        if (GamePanelHelper.HasExtraPile(run.gamePlayType) || run.IsOver) return;
        // A deal may bring letters for the pile even here, where nobody sees them.
        if (CanSpell(run.Board.GetPlayable().FindAll(card => !card.isExtra)) || CanUncover(run.Board.Grid.GetCurUnClearedCard())) return;
        await Wait.Seconds(praiseSeconds, owner);
        if (run.IsOver) return;
        GamePanel.ShowToast(I18NMgr.GetCurStr(LanguageDefine.no_word_left_toast));
        await Wait.Seconds(ReadSeconds, owner);
        if (!run.IsOver) new GameRestart(RestartTerms.ForCoins).Send();
    }

    /// <summary>Looks for a well-known word, and where few cards are left for any word at all.</summary>
    private static bool CanSpell(List<BaseCard> cards)
    {
        if (PlayerArchitecture.S.GetModel<MagicWandModel>().FindBestMatch(GameHelper.GetLetterData(cards), []).isFind) return true;
        if (cards.Count > FewCards) return false;
        var dictionary = PlayerArchitecture.S.GetModel<WordMapModel>();
        var letters = cards.ConvertAll(card => card.data.word);
        return Enumerable.Range(2, Math.Max(0, letters.Count - 1))
            .SelectMany(length => WordMapModel.PermutationGenerator.GeneratePermutations(letters, length))
            .Any(word => dictionary.GetTrueWords(word).Count > 0);
    }

    /// <summary>Looks for a well-known word that also takes covered cards: one in the tray frees those beneath it.</summary>
    private static bool CanUncover(List<BaseCard> cards) => PlayerArchitecture.S.GetModel<MagicWandModel>()
        .FindBestMatch(GameHelper.GetLetterData(cards), [], found => CanTap(found.enery!.word, cards, [])).isFind;

    /// <summary>Whether taps can bring these letters into the tray one after the other, behind the cards that are there.</summary>
    private static bool CanTap(string letters, List<BaseCard> cards, BaseCard[] tray) => letters.Length == 0 || cards.Exists(card =>
        letters.StartsWith(card.data.word, StringComparison.Ordinal) && !tray.Contains(card)
        && card.Above.All(other => other.cleared || tray.Contains(other))
        && CanTap(letters[card.data.word.Length..], cards, [.. tray, card]));
}
