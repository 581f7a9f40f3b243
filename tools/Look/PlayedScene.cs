using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The whole game, started from a save and brought into one of a table of states. The first state is the default.</summary>
public abstract class PlayedScene : Subject
{
    /// <param name="Play">The taps or calls that lead there from the game's first screen.</param>
    protected sealed record State(string Name, Action<PlayedGame> Play)
    {
        /// <summary>Takes the place of the scene's save.</summary>
        public SavedGame? Save { get; init; }

        /// <summary>Takes the place of the scene's wait, for a picture in the middle of a motion.</summary>
        public float? Seconds { get; init; }
    }

    public sealed override IReadOnlyList<string> States => [.. Table.Select(state => state.Name)];

    /// <summary>Counted from the end of the state's play.</summary>
    public override float Seconds => 2;

    /// <summary>Its language is that of the command line.</summary>
    protected abstract SavedGame Save { get; }

    protected abstract IReadOnlyList<State> Table { get; }

    public sealed override void TakePicture(LookOptions options, string path)
    {
        LandPictures.IsImpatient = true;
        using var game = Play(options);
        game.TakePicture(path, game.Host.Engine.Scaler.PixelsPerUnit);
        game.ThrowIfErrors();
        if (options.ReadsTexts) Legibility.Check(game.Host.Root);
    }

    /// <summary>Plays up to the moment of the picture. The game is the caller's to end.</summary>
    /// <param name="started">Called on the game's first screen.</param>
    public PlayedGame Play(LookOptions options, Action<PlayedGame>? started = null)
    {
        var state = Table.FirstOrDefault(known => known.Name == options.State) ?? Table[0];
        var save = state.Save ?? Save;
        var game = new PlayedGame(save with { Language = options.Language, BeforeStart = Prepare + save.BeforeStart });
        try
        {
            started?.Invoke(game);
            state.Play(game);
            game.Run(options.Seconds ?? state.Seconds ?? Seconds);
            return game;
        }
        catch
        {
            game.Dispose();
            throw;
        }

        void Prepare()
        {
            Engine.Current.Resize(new(options.Size.Width, options.Size.Height));
            ShownLanguage.Keep(options.Language);
        }
    }

    protected static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();
}
