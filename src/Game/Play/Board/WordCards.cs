/*
 * Lays out a word as a centred row of LetterCards; each call of Show replaces the row before.
 */
using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>A word as real cards: in the middle of its node, as large as the room allows.</summary>
public sealed class WordCards : Component
{
    private const float Gap = 8;

    public void Show(IReadOnlyList<string> letters, Func<string, CardLook> getLook)
    {
        foreach (var card in Node.Children.ToList()) card.Destroy();
        // The smaller of two fits. The row has one gap fewer than cards, so one is added to the
        // width: five letters in 662 give 670 / 5 / 134 = 1.
        var scale = Math.Min(Node.Height / GlobalVar.Height, (Node.Width + Gap) / letters.Count / (GlobalVar.Width + Gap));
        var step = scale * (GlobalVar.Width + Gap);
        foreach (var (i, letter) in letters.Index())
        {
            var card = new Node(letter, Node)
            {
                Size = new(GlobalVar.Width, GlobalVar.Height),
                Scale = new(scale),
                LocalPosition = new Vector2((i - (letters.Count - 1) / 2f) * step, 0),
            };
            card.Add<LetterCard>().Look = getLook(letter);
        }
    }
}
