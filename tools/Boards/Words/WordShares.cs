namespace Cardwise.Boards;

/// <summary>Every board draws from a share of the words, so that neighbouring levels have none in common.</summary>
internal sealed class WordShares
{
    private const int LeastChoice = 3;

    private readonly List<Word>[] shares;

    /// <summary>So many shares belong to a board at first, and so many when too few of their words fit.</summary>
    private readonly int[] perBoard;

    /// <summary>How far from each other the shares of one board are.</summary>
    private readonly int stride;

    private WordShares(int count, int[] perBoard, int stride)
    {
        shares = [.. Enumerable.Range(0, count).Select(_ => new List<Word>())];
        (this.perBoard, this.stride) = (perBoard, stride);
    }

    /// <summary>Each board has many words to choose from, and takes the light ones more often.</summary>
    public static WordShares Large(List<Word> words, Random dice)
    {
        var large = new WordShares(24, [4], stride: 1);
        words.ForEach(word => large.shares[dice.Next(large.shares.Length)].Add(word));
        return large;
    }

    /// <summary>Each board has so few words to choose from that all of them have their turn and none comes often.</summary>
    public static WordShares Small(List<Word> words, Random dice)
    {
        var small = new WordShares(160, [1, 2, 3, 4, 6, 8, 12, 20, 40], stride: 61);
        foreach (var (place, word) in words.OrderBy(word => word.Length).ThenBy(_ => dice.Next()).Index())
            small.shares[place % small.shares.Length].Add(word);
        return small;
    }

    public IEnumerable<List<Word>> All => shares;

    /// <summary>
    /// The words for the board at this place in the order of play, then larger choices. Beginners need light words most, so their boards
    /// begin with the largest third of them.
    /// </summary>
    public IEnumerable<IEnumerable<Word>> ForBoard(int place) => perBoard.Skip(place <= Wish.LastLevelOfBeginners ? perBoard.Length * 2 / 3 : 0).Select(
        count => Enumerable.Range(0, count).SelectMany(i => shares[(place * perBoard[0] + i * stride) % shares.Length]));

    /// <summary>How many words have to fit where the board has so many steps of one length.</summary>
    public int Enough(int steps) => perBoard.Length == 1 ? LeastChoice : Math.Max(LeastChoice, steps + 1);
}
