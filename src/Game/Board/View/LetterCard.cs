using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>A card that only shows something: in a lesson, a word of a book, a reward. Its node is 126 x 170, scaled at will.</summary>
public sealed class LetterCard : PictureGraphic
{
    private CardLook look = CardLook.Plain("A", 1);

    public CardLook Look { get => look; set => Change(ref look, value); }

    protected override Picture CreatePicture(Vector2 size) => new CardPicture(look);
}
