using MainGame;

namespace Game.Tests.Board;

/// <summary>
/// Small deals from a line of text: cards with blanks between them, each its letter and, for a kind of its own, the kind and
/// its parameter, as in "A B:Lock:1 $". "?" is a letter that the board makes up. The cards lie side by side; a slash begins
/// the next layer, whose cards cover those at the same places, and a dot leaves a place out.
/// </summary>
internal static class Deals
{
    public static GridData Read(string text)
    {
        var deal = new GridData { name = "7" };
        foreach (var (layer, cards) in text.Split('/').Index())
            foreach (var (place, card) in cards.Split(' ', StringSplitOptions.RemoveEmptyEntries).Index())
                if (card != ".")
                    deal.data.Add(ReadCard(card, layer + 1, place, deal.data.Count + 1));
        return deal;
    }

    public static LevelBoard Play(string text, TestWords? words = null, ExtraTerms? extra = null, params string[] extraLetters)
    {
        var deal = Read(text);
        deal.wordExtraDatas = [.. extraLetters];
        return new LevelBoard(deal, Services(words), extra);
    }

    public static BoardServices Services(TestWords? words = null, int seed = 1)
    {
        var uid = 100L;
        return new BoardServices(words ?? new TestWords(), () => uid++, new Random(seed));
    }

    private static CardData ReadCard(string text, int layer, int place, int id)
    {
        var parts = text.Split(':');
        var kind = parts.Length > 1 ? Enum.Parse<CardType>(parts[1]) : CardType.Normal;
        var rule = parts[0] == "?" ? LetterRule.Balance : LetterRule.Fixed;
        return new CardData(layer, place * 130, 0, parts[0].Trim('?'), kind, parts.ElementAtOrDefault(2), id, rule) { UID = id };
    }
}
