using System.Globalization;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>A level's deal. The property names are those of layout files and saved levels.</summary>
public sealed class GridData
{
    private const int HammerLessonCard = 501;
    private const int RetiredKind = 6;

    public string? uid { get; set; }

    /// <summary>The level's number, or the day of a daily challenge as yyyyMMdd.</summary>
    public string? name { get; set; }

    public List<CardData> data { get; set; } = [];

    /// <summary>Carried in layouts, read by nothing.</summary>
    public Dictionary<int, int>? cardMap { get; set; }

    public List<Group2RuleData> group2RuleDatas { get; set; } = [];

    /// <summary>The first letters that the extra pile gives.</summary>
    public List<string> wordExtraDatas { get; set; } = [];

    [JsonIgnore]
    public List<string> wordExtraDatasReverse => [.. Enumerable.Reverse(wordExtraDatas)];

    public int wordScoreValue { get; set; }

    public int bounsType { get; set; }

    public string? bounsNum { get; set; }

    [JsonIgnore]
    public int intName => int.TryParse(name, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>Repairs a deal that was read from a file.</summary>
    /// <param name="hammerLessonDone">
    /// The deal is that of the hammer lesson, played again: the card that only the lesson needs leaves it.
    /// </param>
    /// <returns>Whether that card has left it.</returns>
    public bool Fix(bool hammerLessonDone = false)
    {
        wordExtraDatas = [.. (wordExtraDatas ?? []).Where(letter => !string.IsNullOrEmpty(letter))];
        group2RuleDatas ??= [];
        if (wordScoreValue == 0) wordScoreValue = 1;
        data ??= [];
        foreach (var card in data.Where(card => (int)card.cardType == RetiredKind)) card.cardType = CardType.Normal;
        return hammerLessonDone && data.Find(card => card.cardId == HammerLessonCard) is { } lesson && data.Remove(lesson);
    }

    /// <summary>Eases the deal: its first <paramref name="count"/> plain cards become wild ones.</summary>
    public void SetWildCard(int count)
    {
        foreach (var card in data.Where(CanBecomeWild).Take(count).ToList())
        {
            card.word = CardData.Wild;
            card.cardType = CardType.Normal;
            card.rule = LetterRule.Fixed;
        }
    }

    /// <summary>The same deal, with the same cards. Play goes on changing its own.</summary>
    public GridData Copy() => Clone(new Queue<long>(data.Select(card => card.UID)).Dequeue);

    public GridData Clone(Func<long> newUid) => new()
    {
        uid = uid,
        name = name,
        data = data.ConvertAll(card => card.Clone(newUid)),
        group2RuleDatas = group2RuleDatas.ConvertAll(group => group.Clone()),
        wordExtraDatas = [.. wordExtraDatas],
        wordScoreValue = wordScoreValue,
        bounsType = bounsType,
        bounsNum = bounsNum,
    };

    /// <summary>A key stays one while its lock needs it: the level could not be won without it.</summary>
    private bool CanBecomeWild(CardData card) => !card.IsWild && card.cardType switch
    {
        CardType.Normal or CardType.Slot => true,
        CardType.Key => !data.Exists(other => other.cardType == CardType.Lock && other.typeExtra == card.typeExtra),
        _ => false,
    };
}
