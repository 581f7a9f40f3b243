/*
 * Rewrites the letters and points on the sample cards of the rules pages, so that they spell words
 * of the played language. Translate handles the rules and leaves English pages as they are drawn;
 * SpellWonWord handles the stamp of an event. Both go through Spell, which finds cards by node
 * name below a place and pairs them in order with the letters of a word.
 */
using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The rules are drawn with English words. In another word language the same cards spell words of that one.</summary>
internal static class RuleExamples
{
    public static void Translate(Node pages)
    {
        var language = WordLanguage.Of(PlayedLanguage.S.Current);
        if (language == WordLanguage.English) return;
        Spell(pages, "Spell/Tap", "MAR", "S", "E", "A");
        Spell(pages, "Spell/Tap/Word", "MAR", "S", "E", "A");
        Spell(pages, "Spell/Uncover", "TO", "W", "N");
        // The single card shows the last letter of the pile word, so a pile word of four letters
        // ends with the same letter on both pictures.
        Spell(pages, "Pile/Stock", language.PileWord[^1..], "D");
        Spell(pages, "Pile/Word", language.PileWord, "W", "O", "R", "D");
        Spell(pages, "Score/Short", "SOL", "S", "U", "N");
        // Node names must differ, so the second S is S2. The letters land as S-S, U-O, N-L, S2-T,
        // E-A, T-R.
        Spell(pages, "Score/Long", "SOLTAR", "S", "U", "N", "S2", "E", "T");
        pages.Find<MyText>("Score/Few/Label")!.Value = Worth("SOL");
        pages.Find<MyText>("Score/Many/Label")!.Value = Worth("SOLTAR");
    }

    /// <summary>The word that stands for a won level in the rules of an event.</summary>
    public static void SpellWonWord(Node panel) =>
        Spell(panel, "Page/Part1/Stamp/Picture/Word", PlayedLanguage.S.Current == AllLanguage.English ? "WIN" : "SOL", "W", "I", "N");

    private static void Spell(Node root, string place, string word, params string[] cards)
    {
        // Zip stops at the shorter side: surplus cards keep their drawn letter, surplus letters
        // are dropped.
        foreach (var (name, letter) in cards.Zip(word))
        {
            var card = root.Find<LetterCard>($"{place}/{name}")!;
            card.Look = card.Look with { Letter = $"{letter}", Score = Points(letter) };
        }
    }

    private static int Points(char letter) => PlayerArchitecture.S.GetModel<WordMapModel>().GetWordScore($"{letter}");

    /// <summary>
    /// The letter points are summed, then multiplied by the entry for the word's length, 3 for SOL
    /// and 6 for SOLTAR. A sum of 4 with a multiple of 2 reads "+8".
    /// </summary>
    private static string Worth(string word) =>
        (word.Sum(Points) * TableMgr.S.tableCfg.GetDataConfig<WordLengthConfig>().Get(word.Length)!.multiple).ToString("+0", CultureInfo.InvariantCulture);
}
