namespace MainGame;

/// <summary>How far the player is with one book of the shelf, in one language.</summary>
public sealed class BookData
{
    public int id { get; set; }

    public bool unlock { get; set; }

    /// <summary>The book's words found so far, each once.</summary>
    public List<string> findWords { get; set; } = [];

    /// <summary>The reward for the whole book was taken.</summary>
    public bool receiveAllFind { get; set; }

    /// <summary>The book was opened once.</summary>
    public bool opened { get; set; }

    /// <summary>The book shows a red dot for a new word.</summary>
    public bool findNewWord { get; set; }

    /// <summary>Found words whose reward still waits.</summary>
    public List<string> findNewWords { get; set; } = [];
}
