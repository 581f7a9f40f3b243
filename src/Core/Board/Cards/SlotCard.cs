namespace MainGame;

/// <summary>A letter on a reel, which turns after a word is accepted while nothing covers it, but not after one with a gloves card.</summary>
public sealed class SlotCard : BaseCard
{
    public SlotCard(CardData data, VantleGrid grid) : base(data, grid)
    {
        if (data.typeExtra.Length == 0) ChangeWord(grid.Services.Words.GetRandomWord());
    }

    /// <summary>The reel is turning, so its letter counts for nothing.</summary>
    internal bool noShow { get; private set; }

    public override int GetOrder() => 19;

    public override void OnWordSubmitSuccess(SelectWordData word) => noShow = !data.IsWild && !word.HasType(CardType.Gloves);

    /// <summary>Stops the reel, once every card has answered the word.</summary>
    internal void Stop()
    {
        if (!noShow) return;
        var before = data.word;
        ChangeWord(grid.Letters.GetSlotWord(data.typeExtra, before, frist: false));
        noShow = false;
        grid.View.ReelTurned(this, before);
    }

    internal override void Reveal()
    {
        rule3Showed = true;
        SetWord(grid.Letters.GetSlotWord(data.typeExtra, "", frist: true));
    }
}
