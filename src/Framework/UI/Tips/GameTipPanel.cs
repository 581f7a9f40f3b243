using System.Numerics;

namespace ZendaFramework;

/// <summary>The ordinary tip bubble.</summary>
[UIInfoConfig(nameof(GameTipPanel))]
public sealed class GameTipPanel : BaseTipPanel
{
    /// <summary>Explains something, above all panels.</summary>
    /// <param name="place">What the bubble points at, in the world.</param>
    /// <param name="isAbove">It stands above its place; otherwise below.</param>
    /// <param name="isTimer">Whoever opens it keeps its words up to date.</param>
    /// <param name="distance">From its place: half the height of what was tapped.</param>
    /// <param name="extraWidth">How much longer than usual its lines may be.</param>
    /// <param name="closesAtTap">Any tap closes it.</param>
    /// <param name="closesItself">It goes after a while.</param>
    /// <param name="whenOpen">Gets the bubble when it is there.</param>
    public static void Open(
        Vector2 place, string words, bool isAbove = false, bool isTimer = false, float distance = 0, float extraWidth = 0, bool closesAtTap = true,
        bool closesItself = true, Action<AbstractPanel>? whenOpen = null) =>
        UIMgr.S.OpenTopPanel<GameTipPanel>(whenOpen, place, words, isAbove, isTimer, distance, extraWidth, closesAtTap, closesItself);
}
