using System.Numerics;

namespace ZendaFramework;

/// <summary>The tip bubble that explains doubled rewards.</summary>
[UIInfoConfig(nameof(DoubleToolTipPanel))]
public sealed class DoubleToolTipPanel : BaseTipPanel
{
    /// <inheritdoc cref="GameTipPanel.Open"/>
    public static void Open(Vector2 place, string words, bool isAbove, float distance) =>
        UIMgr.S.OpenTopPanel<DoubleToolTipPanel>(place, words, isAbove, false, distance);
}
