/*
 * Builds one particle layer for each paper colour when it is created, and each layer fills this
 * node. The rate holds for one layer, so five colours give 5 * 1.6 = 8 in all.
 */
using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>Paper bits that fall slowly from the node's width.</summary>
public sealed class ConfettiRain : MyBehaviour
{
    /// <summary>
    /// The place in this list also picks the sprite, counted from 1: the first colour uses
    /// confetti-1, and a sixth one would need confetti-6.
    /// </summary>
    private static readonly string[] Paper = ["#FFD75E", "#FF8A70", "#6CC8F5", "#8BDB6E", "#FFF3DC"];

    protected override void OnCreate()
    {
        foreach (var (kind, color) in Paper.Index())
        {
            var node = new Node("Bits", Node);
            node.Fill();
            node.Add<Particles>().Style = new ParticleStyle
            {
                Sprite = $"confetti-{kind + 1}", Rate = 1.6f, Lifetime = new(7, 9), Shape = EmissionShape.Rectangle, Speed = new(90, 190),
                Direction = -90, Spread = 40, Size = new(16, 34), Spin = new Vector2(-160, 160), Colors = new(new ColorStop(0, Styles.Color(color)), new ColorStop(1, Styles.Color(color).Fade(0.4f))),
            };
        }
    }
}
