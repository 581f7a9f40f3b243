using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>A card that only shows something: in a lesson, a word of a book, a reward. Its node is 126 x 170, scaled at will.</summary>
public sealed class LetterCard : PictureGraphic
{
    private CardLook look = CardLook.Plain("A", 1);

    public CardLook Look { get => look; set => Change(ref look, value); }

    /// <summary>
    /// The look in a word or two, for layouts: "S2" is a free card with its points, "D3 extra" one of the extra pile, "E1 silver 5"
    /// a silver one that can be used five times, "back normal" the back of a kind.
    /// </summary>
    public string Shows
    {
        set
        {
            var words = value.Split(' ');
            var (letter, score) = (words[0].TrimEnd("0123456789".ToCharArray()), words[0].Length > 1 ? words[0][^1] - '0' : (int?)null);
            Look = words switch
            {
                ["back", var kind] => CardLook.Back(kind),
                [_, "extra"] => new("card-extra", CardLettering.Extra, letter, score),
                [_, "silver", var state] => new($"card-silver-{state}", CardLettering.Silver, letter, score),
                _ => CardLook.Plain(letter, score),
            };
        }
    }

    protected override Picture CreatePicture(Vector2 size) => new CardPicture(look);
}
