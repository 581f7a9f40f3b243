using ZendaFramework;

namespace MainGame;

/// <summary>What the word rules ask of the player's records.</summary>
public interface IWordRecords
{
    /// <summary>The language in which the player plays words.</summary>
    AllLanguage configLanguage { get; }

    /// <summary>The books of that language that the player has met.</summary>
    IEnumerable<BookData> GetBooks();
}
