using MainGame;
using Newtonsoft.Json;
using Xunit;

namespace Game.Tests.Board;

/// <summary>
/// Plays a level by its letters. After every step it saves the level, compares the board that comes back from the file with
/// the one that was saved, and plays on with the former.
/// </summary>
internal sealed class Player(GridData deal, BoardServices services, ExtraTerms? extra = null)
{
    private GridData deal = deal;

    public LevelBoard Level { get; private set; } = new(deal, services, extra);

    public string Tray => Level.Grid.GetSelectWord().word;

    /// <summary>Takes the letters into the tray; "@" is a mirror. A magnet's partner comes by itself.</summary>
    public void Spell(string letters)
    {
        for (var i = 0; i < letters.Length; i++)
        {
            if (Level.Grid.selectCards.Count > i) continue;
            var letter = letters[i].ToString();
            var card = Level.GetPlayable().Find(card => card.data.IsMirror ? letter == "@" : card.data.word == letter);
            Assert.True(card != null, $"no {letter} after {Tray}");
            Do(level => level.Tap(card));
        }
    }

    public void Submit(string letters)
    {
        Spell(letters);
        Do(level => Assert.True(level.Submit(_ => true), $"{Tray} is refused"));
    }

    public void Do(Action<LevelBoard> step)
    {
        step(Level);
        var saved = Level.Save();
        deal = Copy(deal);
        var resumed = new LevelBoard(deal, services, extra, Copy(saved));
        Assert.Equal(Describe(Level), Describe(resumed));
        Level = resumed;
    }

    private static T Copy<T>(T item) => JsonConvert.DeserializeObject<T>(JsonConvert.SerializeObject(item))!;

    /// <summary>Everything that the player could notice, and the next save.</summary>
    private static string Describe(LevelBoard level)
    {
        var cards = level.Grid.GetCurUnClearedCard().Concat(level.Grid.selectCards).Concat(level.Extra.rightCardStack);
        return string.Join('\n',
        [
            .. cards.Select(card => $"{card.GetType().Name} {card.data.word} {card.score} up:{card.FaceUp}"),
            $"playable: {string.Join(' ', level.GetPlayable().Select(card => card.data.word))}",
            $"tray: {string.Join(' ', level.Grid.GetSelectWord().words)}",
            $"worth: {level.Grid.GetWordScore()}, {level.Grid.CanSubmit()}",
            JsonConvert.SerializeObject(level.Save()),
        ]);
    }
}
