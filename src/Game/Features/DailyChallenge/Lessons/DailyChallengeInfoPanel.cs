/*
 * Lists the card kinds handed to Open, each with a sample card and a text. On opening, the sheet
 * is first sized for the number of kinds, then AddEntry copies a template for each one, fills it
 * and starts its slide. The three buttons all close the panel through OnCloseBtn.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>What the special cards of today's board do.</summary>
[UIInfoConfig(nameof(DailyChallengeInfoPanel))]
public sealed class DailyChallengeInfoPanel : AbstractPanel
{
    private const float SlideWay = 250;
    private const float SlideSeconds = 0.25f;
    private const float SlideGap = 0.15f;

    /// <summary>More than these scroll.</summary>
    private const int MostInSight = 5;

    [Bound] private readonly MyButton close = null!, dim = null!, gotBtn = null!;
    [Bound] private readonly Node sheet = null!, cards = null!, cardLeft = null!, cardRight = null!;

    public Action? closeCallBack { get; set; }

    /// <param name="cardTypes">Each a <see cref="CardType"/>.</param>
    public static void Open(List<int> cardTypes) => UIMgr.S.OpenPanel<DailyChallengeInfoPanel>(cardTypes);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Without a list the panel opens with no entries.
        var cardTypes = ListHelper.TryGet<List<int>>(args, 0) ?? [];
        // One entry's height is already part of the sheet, hence the minus one: 3 kinds add two
        // heights, and 5 or more add four. An empty list takes one height away.
        sheet.Size = sheet.Size with { Y = sheet.Height + (Math.Min(cardTypes.Count, MostInSight) - 1) * cardLeft.Height };
        foreach (var (index, kind) in cardTypes.Index()) AddEntry(index, kind);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        foreach (var button in new[] { close, dim, gotBtn }) OnClick(button, OnCloseBtn);
    }

    /// <summary>
    /// Picks a fixed picture, lettering and letter for each kind. The cast from a number accepts
    /// values that CardType does not name, and these end in the last case, so an unknown kind shows
    /// a card's back instead of failing.
    /// </summary>
    public static CardLook GetSample(CardType kind) => kind switch
    {
        CardType.Lock => new("card-lock-1", CardLettering.Lock, "L"),
        CardType.Key => new("card-key-1", CardLettering.OverEmblem, "K"),
        CardType.Enchanted => new("card-enchanted-3", CardLettering.Plain, "E"),
        CardType.Slot => new("card-slot", CardLettering.Slot, "S"),
        CardType.Multiplier => new("card-mult-2", CardLettering.Multiplier, "A", Note: "×2"),
        CardType.Shutter => new("card-shutter-shut", CardLettering.Shut, "T"),
        CardType.Seal => new("card-seal", CardLettering.Seal, "R", Note: "5+"),
        CardType.Magnet => new("card-magnet-1", CardLettering.OverEmblem, "N"),
        CardType.Golden => new("card-golden", CardLettering.Golden, "E"),
        CardType.Mirror => new("card-mirror", CardLettering.None),
        CardType.Head => new("card-head", CardLettering.Head, "H"),
        CardType.ShutterMirror => new("card-shuttermirror-open", CardLettering.None),
        CardType.Sorcery => new("card-sorcery-3", CardLettering.Plain, "O"),
        _ => CardLook.Back("normal"),
    };

    /// <summary>The entries slide in one after the other, from the left and the right in turn.</summary>
    private void AddEntry(int index, int kind)
    {
        var isLeft = index % 2 == 0;
        var entry = (isLeft ? cardLeft : cardRight).Copy(cards);
        entry.Active = true;
        var root = entry.Find<Group>("Root")!;
        // The kind's number is part of the text's key: kind 3 reads DailyChallenge_CardDes3. A new
        // kind therefore needs a text under its own number, and renumbering CardType would mix the
        // texts up.
        root.Node.Find<MyText>("Txt")!.Value = I18NMgr.GetCurStr($"DailyChallenge_CardDes{kind}");
        root.Node.Find<LetterCard>("Icon")!.Look = GetSample((CardType)kind);
        // Hidden and moved aside before the tweens start, since a delayed entry would otherwise
        // stand in its place until its turn.
        root.Alpha = 0;
        root.Node.AnchoredPosition = new(isLeft ? -SlideWay : SlideWay, 0);
        // Fade and slide share delay and length, so they run together: the entry at index 3 starts
        // after 0.45 seconds and has arrived after 0.7.
        root.FadeTo(1, SlideSeconds).SetDelay(index * SlideGap);
        root.Node.MoveAnchoredXTo(0, SlideSeconds).SetEase(Ease.OutBack).SetDelay(index * SlideGap);
    }

    private void OnCloseBtn()
    {
        // Runs before the panel begins to close, unlike the callback of
        // DailyChallengeHowToPlayPanel, which waits for OnClose.
        closeCallBack?.Invoke();
        CloseSelfPanel("Close", 0);
    }
}
