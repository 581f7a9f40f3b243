/*
 * Turns the state of a card in the rules into a CardLook, the value its picture is drawn from. Of
 * settles the side first: a face-down card gets only a back and its depth, a face-up one goes
 * through a switch on kind and state, whose local functions add the letter and points. Nothing is
 * stored here, so a card that has changed needs a new call.
 */
using System.Globalization;

namespace MainGame;

/// <summary>How each kind of card looks in each of its states.</summary>
public static class CardLooks
{
    private const int MostMarks = 4;

    /// <param name="card">The card as the rules have it.</param>
    /// <param name="faceUp">The side that is shown, which may lag behind the card's own.</param>
    /// <param name="showsScore">New players do not see points yet.</param>
    /// <param name="isPaired">A heart that lies in the tray with its match.</param>
    public static CardLook Of(BaseCard card, bool faceUp, bool showsScore = true, bool isPaired = false)
    {
        // Leaves before the letter is read, so backs of one kind and depth are equal and share a
        // picture, whatever they hide.
        if (!faceUp) return CardLook.Back(GetBack(card), GetDepth(card));
        int? score = showsScore ? card.score : null;
        var letter = card.data.word;
        // The first arm that fits wins, so the order matters. An arm with a condition lets the
        // card fall through once that no longer holds: an opened lock or seal ends in the last two
        // arms, as an extra or plain card.
        return card switch
        {
            LockCard { unlock: false } => New($"card-lock-{GetPair(card)}", CardLettering.Lock),
            KeyCard { IsUseful: true } => New($"card-key-{GetPair(card)}", CardLettering.OverEmblem),
            EnchantedCard => New($"card-enchanted-{Math.Clamp(card.remain, 1, MostMarks)}", CardLettering.Plain),
            SorceryCard => New($"card-sorcery-{Math.Clamp(card.remain, 0, MostMarks)}", CardLettering.Plain),
            SlotCard => New("card-slot", CardLettering.Slot),
            MultiplierCard { Factor: > 0 } multiplier =>
                New($"card-mult-{Math.Clamp(multiplier.Factor, 2, 3)}", CardLettering.Multiplier, $"×{multiplier.Factor}"),
            ShutterMirrorCard => card.unlock || card.selected
                ? Mirror("card-shuttermirror-open")
                : new CardLook("card-shuttermirror-shut", CardLettering.None),
            ShutterCard => card.unlock || card.selected ? New("card-shutter-open", CardLettering.Plain) : New("card-shutter-shut", CardLettering.Shut),
            SealCard { unlock: false } seal => New("card-seal", CardLettering.Seal, $"{seal.Length}+"),
            MagnetCard => New($"card-magnet-{2 - GetNumber(card) % 2}", CardLettering.OverEmblem),
            GoldenCard or GoldenCloneCard => New("card-golden", CardLettering.Golden),
            SilverCard silver => Silver(silver.state),
            MirrorCard => Mirror("card-mirror"),
            HeadCard => New("card-head", CardLettering.Head),
            HeartCard => New(isPaired ? "card-heart-whole" : "card-heart-broken", CardLettering.OverEmblem),
            GlovesCard => New("card-gloves", CardLettering.OverEmblem),
            EnchantedCloneCard => New("card-enchanted-1", CardLettering.Plain),
            SorceryCloneCard => New("card-sorcery-1", CardLettering.Plain),
            SilverCloneCard copy => Silver(copy.state),
            { isExtra: true, data.IsWild: false } => New("card-extra", CardLettering.Extra),
            _ => CardLook.Plain(letter, score),
        };

        CardLook New(string sprite, CardLettering lettering, string note = "") => new(sprite, lettering, letter, score, note);

        CardLook Silver(int state) => New($"card-silver-{Math.Clamp(state, 1, SilverCard.Whole)}", CardLettering.Silver);

        // A mirror shows its letter and points only while selected; otherwise the look holds
        // neither.
        CardLook Mirror(string sprite) => card.selected ? New(sprite, CardLettering.Mirror) : new(sprite, CardLettering.None);
    }

    private static string GetBack(BaseCard card) => card switch
    {
        { isExtra: true } => "extra",
        GoldenCard => "golden",
        SilverCard => "silver",
        HeartCard => "heart",
        MagnetCard => $"magnet-{2 - GetNumber(card) % 2}",
        _ => "normal",
    };

    /// <summary>The layers over the card beyond the first.</summary>
    private static int GetDepth(BaseCard card)
    {
        // Starts one layer up, so a card with nothing or just the next layer over it gets 0. On
        // layer 2, with cards on 3 and 5 above, the result is 5 - 2 - 1 = 2; cleared and selected
        // cards do not count.
        var highest = card.data.layer + 1;
        foreach (var other in card.Above)
            if (!other.cleared && !other.selected) highest = Math.Max(highest, other.data.layer);
        return highest - card.data.layer - 1;
    }

    /// <summary>The colour of a lock and its key.</summary>
    internal static int GetPair(BaseCard card) => (GetNumber(card) + 3) % 4 + 1;

    /// <summary>
    /// The number in typeExtra without its sign, or 1 if there is none to read. GetPair folds it
    /// into 1 to 4, so 4 stays 4 and 5 becomes 1; magnets ask only whether it is odd or even, which
    /// gives 1 or 2.
    /// </summary>
    private static int GetNumber(BaseCard card) =>
        int.TryParse(card.data.typeExtra, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? Math.Abs(number) : 1;
}
