using static MainGame.LetterStock;
using static MainGame.MagicWandFoundData;

namespace MainGame;

/// <summary>
/// A word holds two heart cards or none. A plan with one is changed so that it has another, or does without.
/// </summary>
/// <param name="left">What the plan has not used.</param>
internal sealed class HeartRepair(LetterStock left, List<MagicWandLetterData> plan)
{
    public bool TryEven(int heartCount) => heartCount switch
    {
        0 or 2 => true,
        1 => plan.Exists(IsMagnet) ? TrySplitPair() || TryTurnPair() : TryMirrorHeart(),
        _ => false,
    };

    /// <summary>Takes one letter of a magnet pair from a second heart card and the other from any card.</summary>
    private bool TrySplitPair()
    {
        for (var i = 0; i < plan.Count; i++)
        {
            if (!IsMagnet(plan[i])) continue;
            var pair = MagnetPair.Create(plan[i].letter, 1);
            if (left.Hearts[pair.First] > 0)
            {
                var mirrors = pair.First == pair.Second && left.Mirrors > 0;
                if (GetPlain(pair.Second, mirrors) is { } second)
                    return Replace(i, new(CardType.Heart, TextOf(pair.First)), new(CardType.Normal, second));
            }
            else if (left.Hearts[pair.Second] > 0)
            {
                var text = TextOf(pair.First);
                var mirrors = i > 0 && plan[i - 1].letter == text && left.Mirrors > 0;
                var first = i == 0 && left.Heads[pair.First] > 0 ? text : GetPlain(pair.First, mirrors);
                if (first != null) return Replace(i, new(CardType.Normal, first), new(CardType.Heart, TextOf(pair.Second)));
            }
        }
        return false;
    }

    /// <summary>Takes both letters of a magnet pair from heart cards and the lone heart's letter from a plain one.</summary>
    private bool TryTurnPair()
    {
        var heart = plan.FindIndex(entry => entry.usedCardType == CardType.Heart);
        var place = plan[heart].letter is [var letter] ? PlaceOf(letter) : Qu;
        if (left.Regulars[place] < 1 && left.Wilds < 1) return false;
        for (var i = 0; i < plan.Count; i++)
        {
            if (!IsMagnet(plan[i])) continue;
            var pair = MagnetPair.Create(plan[i].letter, 1);
            var needed = pair.First == pair.Second ? 2 : 1;
            if (left.Hearts[pair.First] < needed || left.Hearts[pair.Second] < needed) continue;
            plan[heart] = plan[heart] with { usedCardType = CardType.Normal };
            return Replace(i, new(CardType.Heart, TextOf(pair.First)), new(CardType.Heart, TextOf(pair.Second)));
        }
        return false;
    }

    /// <summary>Lets a mirror repeat the letter in place of the heart card.</summary>
    private bool TryMirrorHeart()
    {
        var heart = plan.FindIndex(entry => entry.usedCardType == CardType.Heart);
        if (heart == 0 || left.Mirrors < 1) return false;
        var before = plan[heart - 1].letter;
        if (before != CardData.Wild && before != plan[heart].letter) return false;
        plan[heart] = plan[heart] with { usedCardType = CardType.Mirror };
        return true;
    }

    private string? GetPlain(int place, bool mirrors)
    {
        if (left.Regulars[place] > 0) return TextOf(place);
        if (left.Wilds > 0) return CardData.Wild;
        return mirrors ? CardData.MirrorText : null;
    }

    private bool Replace(int index, MagicWandLetterData first, MagicWandLetterData second)
    {
        plan[index] = first;
        plan.Insert(index + 1, second);
        return true;
    }

    private static bool IsMagnet(MagicWandLetterData entry) => entry.usedCardType == CardType.Magnet;
}
