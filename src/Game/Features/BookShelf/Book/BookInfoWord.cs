/*
 * Draws one entry of a book's word list. Show sets the text, its look and the tick; for a new word
 * the panel then calls Shine, which hides both and fades them in with a burst of sparks. The bound
 * fields are filled in OnCreate, so neither may be called earlier.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A word of an open book: a found one is ticked, a missing one hollow.</summary>
public sealed class BookInfoWord : MyBehaviour
{
    private const int LongWord = 9;
    private const float FontSize = 58, LongFontSize = 52;
    private const float ShineDelay = 1, ShineSeconds = 0.3f;

    private static readonly Color Missing = Styles.Color("#B7AC99");

    private static readonly ParticleStyle Sparks = new()
    {
        Sprite = "twinkle", Rate = 0, Burst = 12, Duration = 0.1f, Lifetime = new(0.4f, 0.9f), Speed = new(40, 260), Drag = 0.85f, Size = new(18, 46),
        EndSize = 0.2f, Spin = new(-120, 120), Shape = EmissionShape.Rectangle,
        Colors = new(new ColorStop(0, Styles.Color("#FFD75E")), new ColorStop(1, Styles.Color("#FFB52E/0"))),
    };

    [Bound] private readonly MyText txt = null!;
    [Bound] private readonly Image gotImg = null!;
    [Bound] private readonly Particles findAnim = null!;

    public void Show(string word, bool isFound)
    {
        txt.Value = word;
        // Eight letters still get size 58; nine or more get 52.
        txt.FontSize = word.Length < LongWord ? FontSize : LongFontSize;
        (txt.Color, txt.StyleName) = isFound ? (Styles.Color("ink"), "plain") : (Missing, "hollow");
        gotImg.Node.Active = isFound;
    }

    /// <summary>The word was found since the last look: it comes in with a little light.</summary>
    public void Shine()
    {
        // Hidden at once, or the word would stand there during the one-second delay. The fade ends
        // after 1.3 seconds, within the 1.5 that the panel waits.
        txt.Alpha = gotImg.Alpha = 0;
        txt.FadeTo(1, ShineSeconds).SetDelay(ShineDelay);
        gotImg.FadeTo(1, ShineSeconds).SetDelay(ShineDelay);
        findAnim.Style = Sparks;
        TweenHelper.Delay(ShineDelay, findAnim.Play, Node);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
