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
        var language = PlayedLanguage.S.Current;
        if (language == AllLanguage.English) return;
        var island = language == AllLanguage.Spanish ? "ISLA" : "ILHA";
        Spell("Spell/Tap", "MAR", "S", "E", "A");
        Spell("Spell/Tap/Word", "MAR", "S", "E", "A");
        Spell("Spell/Uncover", "TO", "W", "N");
        Spell("Pile/Stock", island[^1..], "D");
        Spell("Pile/Word", island, "W", "O", "R", "D");
        Spell("Score/Short", "SOL", "S", "U", "N");
        Spell("Score/Long", "SOLTAR", "S", "U", "N", "S2", "E", "T");
        pages.Find<MyText>("Score/Few/Label")!.Value = Worth("SOL");
        pages.Find<MyText>("Score/Many/Label")!.Value = Worth("SOLTAR");

        void Spell(string place, string word, params string[] cards)
        {
            foreach (var (name, letter) in cards.Zip(word))
            {
                var card = pages.Find<LetterCard>($"{place}/{name}")!;
                card.Look = card.Look with { Letter = $"{letter}", Score = Points(letter) };
            }
        }
    }

    private static int Points(char letter) => PlayerArchitecture.S.GetModel<WordMapModel>().GetWordScore($"{letter}");

    private static string Worth(string word) =>
        (word.Sum(Points) * TableMgr.S.tableCfg.GetDataConfig<WordLengthConfig>().Get(word.Length)!.multiple).ToString("+0", CultureInfo.InvariantCulture);
}
