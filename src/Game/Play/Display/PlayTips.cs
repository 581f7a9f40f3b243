using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The bubbles that explain parts of the play screen.</summary>
internal static class PlayTips
{
    /// <summary>Points at a part, from below or from above.</summary>
    /// <param name="isTimer">Its words follow a running time.</param>
    /// <param name="shown">Gets the bubble when it is open.</param>
    public static void Show(Node target, string text, bool above = false, bool isTimer = false, Action<AbstractPanel>? shown = null) =>
        GameTipPanel.Open(target.Position, text, above, isTimer, target.Height * target.WorldPlace.Scale.Y / 2, whenOpen: shown);
}
