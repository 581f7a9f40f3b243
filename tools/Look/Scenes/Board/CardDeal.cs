using MainGame;

namespace Cardwise.Look;

/// <summary>Deals single cards of any kind, for pictures of them.</summary>
internal sealed class CardDeal
{
    private readonly BoardServices services;
    private long lastUid;

    public CardDeal() => services = new BoardServices(PlayerArchitecture.S.GetModel<WordMapModel>(), () => ++lastUid, new Random(1));

    public CardLook Look(string letter, CardType kind = CardType.Normal, string extra = "") => Of(Deal((letter, kind, extra)).GetAllItems()[0]);

    /// <summary>A key that still has its lock.</summary>
    public CardLook Key(string letter, string pair) =>
        Of(Deal((letter, CardType.Key, pair), ("A", CardType.Lock, pair)).GetAllItems()[0]);

    /// <summary>A card of the extra pile.</summary>
    public CardLook Extra(string letter) => Of(GridHelper.CreateExtraCard(letter, CardType.Normal, "", Deal()));

    /// <summary>A card in the tray, behind one with the letter.</summary>
    public CardLook Taken(string letter, CardType kind)
    {
        var grid = Deal((letter, CardType.Normal, ""), ("", kind, "1"));
        foreach (var card in grid.GetAllItems()) grid.OnCardClick(card);
        return Of(grid.selectCards[^1]);
    }

    private static CardLook Of(BaseCard card) => CardLooks.Of(card, faceUp: true);

    private VantleGrid Deal(params (string Letter, CardType Kind, string Extra)[] cards) => new(
        new GridData
        {
            data = [.. cards.Select((card, i) => new CardData(1, 200 * i, 0, card.Letter, card.Kind, card.Extra, i, LetterRule.Fixed) { UID = ++lastUid })],
        },
        services);
}
