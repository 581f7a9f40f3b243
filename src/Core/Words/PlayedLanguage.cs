using ZendaFramework;

namespace MainGame;

/// <summary>The language of the words on the table: the player's own, except around a board that is English for everybody.</summary>
public sealed class PlayedLanguage : TSingleton<PlayedLanguage>
{
    private int holds;

    /// <summary>The words are not those of the player's books.</summary>
    public bool IsForeign => Current != WordHelper.GetConfigLanguage();

    public AllLanguage Current => holds > 0 ? AllLanguage.English : WordHelper.GetConfigLanguage();

    /// <summary>Until the last of those who asked has let go.</summary>
    public IDisposable UseEnglish()
    {
        Count(1);
        return new Hold(this);
    }

    private void Count(int change)
    {
        var before = Current;
        holds += change;
        if (Current == before) return;
        PlayerArchitecture.S.GetModel<WordMapModel>().Unload();
        PlayerArchitecture.S.GetModel<MagicWandModel>().Unload();
    }

    private sealed class Hold(PlayedLanguage owner) : IDisposable
    {
        private bool isOver;

        public void Dispose()
        {
            if (!isOver) owner.Count(-1);
            isOver = true;
        }
    }
}
