using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>Staying on a screen, for a caller who has business there.</remarks>
public sealed partial class Robot
{
    /// <summary>The buttons in reach that cost money.</summary>
    public static List<Node> FindPrices(AbstractPanel panel) => Screens.Buttons(panel, WaysOut.ShowsPrice);

    /// <summary>Taps nothing for so long.</summary>
    public void Wait(float seconds)
    {
        var end = Now + seconds;
        WaitUntil("the end of a pause", () => Now >= end);
    }

    /// <summary>Taps nothing until the condition holds.</summary>
    public void WaitUntil(string what, Func<bool> condition) => Stay(what, condition, mayTap: () => false);

    /// <summary>Leaves the popups that lie over the panel, but not the panel, until it is free and the condition holds.</summary>
    public void Uncover<TPanel>(string what, Func<bool> condition) where TPanel : AbstractPanel
    {
        Stay(what, () => !IsCovered() && condition(), mayTap: IsCovered);

        static bool IsCovered() => Screens.Panels().TakeWhile(panel => panel is not TPanel).Any(Screens.IsPopup);
    }

    private void Stay(string what, Func<bool> isOver, Func<bool> mayTap)
    {
        BeginAfresh();
        for (var end = Now + LongestWay; !isOver(); Step())
        {
            if (Now > end) throw Failure($"Waited in vain for {what}");
            if (mayTap()) TryAnswer([]);
        }
    }
}
