using ZendaFramework;

namespace MainGame;

/// <remarks>For developers; no player gets here.</remarks>
public sealed partial class GamePanel
{
    private CancellationTokenSource? _wordCancelToken;

    /// <summary>Unless it is empty, every word that is played counts as this one.</summary>
    public string TESTLostWord { get; set; } = "";

    /// <summary>Ends the level as if its board were empty.</summary>
    public void PassLevel() => finisher.GameOver();

    /// <summary>The same with the score for all stars.</summary>
    public void FullPassLevel()
    {
        Run.Board.AddPoints(Run.scoreSum - Run.score);
        RefreshScore();
        PassLevel();
    }

    public bool GameOverG(int star)
    {
        Log.i($"Clearing a level with {star} stars by a cheat is blocked.");
        return true;
    }

    /// <summary>Logs a word that the letters in sight make.</summary>
    public async Task TryGetTrueWord()
    {
        _wordCancelToken?.Cancel();
        _wordCancelToken = new CancellationTokenSource();
        var (grid, pile) = (Run.Board.Grid, Run.Board.Extra);
        var cards = grid.Tray.Cards.Union(grid.GetShowCards()).Union(pile.rightCardStack.TakeLast(1));
        var word = await this.GetModel<WordMapModel>().TryGetTrueWordAsync([.. cards.Select(card => card.data.word)], _wordCancelToken.Token);
        Log.i($"推荐单词: {word}");
    }
}
