using System.Globalization;

namespace MainGame;

/// <summary>
/// A letter card in play: on the board, in the tray or in the extra pile. Each kind has a class that holds its rule; a kind
/// answers taps through <see cref="GetRefusal"/> and the course of play through the <c>On...</c> calls, which the board
/// makes on every card that is still in play.
/// </summary>
public abstract class BaseCard
{
    protected BaseCard(CardData data, VantleGrid grid)
    {
        this.data = data;
        this.grid = grid;
        score = grid.Services.Words.GetWordScore(data.word);
    }

    public CardData data { get; }

    public long UID => data.UID;

    /// <summary>The letter's points.</summary>
    public int score { get; private set; }

    /// <summary>The card is in the tray.</summary>
    public bool selected { get; private set; }

    /// <summary>The card has left play for good.</summary>
    public bool cleared { get; private set; }

    /// <summary>How often the card can still be taken: more than once for a stacked card, which then gives copies.</summary>
    public int remain { get; private set; } = 1;

    /// <summary>Whether a lock, seal or shutter is open; true for every other kind.</summary>
    public bool unlock { get; private set; } = true;

    public bool FaceUp { get; private set; }

    /// <summary>The card came from the extra pile.</summary>
    public bool isExtra { get; internal set; }

    /// <summary>The card is the wild card of a booster.</summary>
    public bool isWild { get; internal set; }

    /// <summary>The card is a copy of a stacked card.</summary>
    public bool cloned => this is CloneCard;

    /// <summary>The card gives copies without end: it may stay when the level is won, and neither hammer nor shuffle touches it.</summary>
    public virtual bool IsEndless => false;

    /// <summary>The card has been seen, so its letter stands.</summary>
    public bool rule3Showed { get; set; }

    /// <summary>A number that the kind keeps in the saved level.</summary>
    public int customDataInt { get; protected set; }

    /// <summary>A text that the kind keeps there.</summary>
    public string? customDataStr { get; protected set; }

    /// <summary>The cards of higher layers that lie over this one, in play or not.</summary>
    public BaseCard[] Above { get; internal set; } = [];

    /// <summary>Taps that a lock or shutter has refused; it explains itself at every second one.</summary>
    internal int clickTimes { get; set; }

    protected VantleGrid grid { get; }

    /// <summary>The kind's parameter as a number.</summary>
    protected int Number(int otherwise) =>
        int.TryParse(data.typeExtra, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : otherwise;

    /// <summary>The kind whose rule the card follows.</summary>
    public virtual CardType GetCardType() => data.cardType;

    /// <summary>Whether the card itself lets a tap take it, whatever the board and the tray say.</summary>
    public bool CanClick() => unlock;

    /// <summary>How the card travels into the tray.</summary>
    public virtual SelectedType GetSelectedType() => SelectedType.Normal;

    /// <summary>Why a tap would not take the card now, supposing that nothing covers it.</summary>
    public virtual CardRefusal GetRefusal() => grid.Tray.Max() ? CardRefusal.TrayFull : CardRefusal.None;

    /// <summary>Where the card stands in the choice between cards of one letter: the lowest goes first.</summary>
    public virtual int GetOrder() => 18;

    /// <summary>Gives the card another letter and its score.</summary>
    public void SetWord(string word)
    {
        ChangeWord(word);
        grid.View.LetterChanged(this);
    }

    /// <summary>Gives the card other points than its letter has.</summary>
    public void SetScore(int score)
    {
        this.score = score;
        grid.View.LetterChanged(this);
    }

    /// <summary>Another card went into the tray.</summary>
    public virtual void OnSelect(BaseCard card) { }

    /// <summary>A card left the tray with an accepted word.</summary>
    public virtual void OnSubmit(BaseCard card) { }

    /// <summary>The hammer took a card.</summary>
    public virtual void OnHammer(BaseCard card) { }

    /// <summary>A word was accepted while the card lay open to the player.</summary>
    public virtual void OnWordSubmitSuccess(SelectWordData word) { }

    /// <summary>Some card left play.</summary>
    public virtual void OnRecycle() { }

    /// <summary>Settles the letter of a card that is seen for the first time.</summary>
    internal virtual void Reveal()
    {
        rule3Showed = true;
        if (data.rule == LetterRule.Balance && !data.IsWild) SetWord(grid.Letters.GetRule3Word(ignoreExtra: false));
    }

    internal void SetSelect(bool select) => selected = select;

    internal void SetCleared()
    {
        selected = false;
        cleared = true;
    }

    internal void SetRemain(int count)
    {
        if (count == remain) return;
        var before = remain;
        remain = count;
        grid.View.CopiesChanged(this, before);
    }

    internal void Turn(bool up)
    {
        if (up == FaceUp) return;
        FaceUp = up;
        grid.View.CardTurned(this);
    }

    /// <summary>Takes over what the saved card was.</summary>
    internal void Restore(BaseCardData saved)
    {
        data.word = saved.word;
        score = saved.score;
        selected = saved.selected;
        cleared = saved.cleared;
        remain = saved.remain;
        unlock = saved.unlock;
        rule3Showed = saved.rule3Showed;
        customDataInt = saved.customDataInt;
        customDataStr = saved.customDataStr;
    }

    internal BaseCardData GetSaveData() => new()
    {
        score = score,
        uid = UID,
        word = data.word,
        parentUid = (this as CloneCard)?.cloneCard?.UID ?? 0,
        selected = selected,
        selectIndex = selected ? grid.selectCards.IndexOf(this) : -1,
        cleared = cleared,
        remain = remain,
        cloned = cloned,
        isExtra = isExtra,
        isWild = isWild,
        unlock = unlock,
        rule3Showed = rule3Showed,
        cardType = data.cardType,
        typeExtra = data.typeExtra,
        customDataInt = customDataInt,
        customDataStr = customDataStr,
    };

    /// <summary>Takes the place of a card that changes its kind.</summary>
    internal void Follow(BaseCard old)
    {
        score = old.score;
        selected = old.selected;
        isExtra = old.isExtra;
        FaceUp = old.FaceUp;
        rule3Showed = old.rule3Showed;
    }

    /// <summary>Changes letter and score without telling the view.</summary>
    protected void ChangeWord(string word)
    {
        data.word = word;
        score = grid.Services.Words.GetWordScore(word);
    }

    /// <summary>Sets how the kind is dealt, before anybody looks.</summary>
    protected void Begin(int copies = 1, bool open = true)
    {
        remain = copies;
        unlock = open;
    }

    protected void SetUnlock(bool open, BaseCard? key = null)
    {
        unlock = open;
        grid.View.LockChanged(this, key);
        grid.RefreshItem(this);
    }
}
