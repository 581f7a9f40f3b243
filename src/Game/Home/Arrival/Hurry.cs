using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Points, stars and pearls take seconds to fly in after every win. A player who clicks meanwhile has seen enough: the rest
/// runs fast, in the same order. Popups keep their own pace.
/// </summary>
internal static class Hurry
{
    private const float Speed = 6;

    public static async Task AtClick(Node owner, Func<bool> isOver)
    {
        var (clock, pointer) = (Engine.Current.Clock, Engine.Current.Pointer);
        // The click that led here may be of this very frame.
        var firstFrame = clock.FrameCount;
        var hasClicked = false;
        try
        {
            await Wait.Until(() =>
            {
                hasClicked = UIMgr.S.IsBackHomePanel() && (hasClicked || pointer.PressedThisFrame && clock.FrameCount > firstFrame);
                clock.Scale = hasClicked ? Speed : 1;
                return isOver();
            }, owner);
        }
        finally
        {
            clock.Scale = 1;
        }
    }
}
