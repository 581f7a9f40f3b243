using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Points, stars and pearls take seconds to fly in after every win. A player who clicks meanwhile has seen enough: the rest
/// runs fast, in the same order, and faster than one can see if he wants to go on. Popups keep their own pace.
/// </summary>
internal static class Hurry
{
    private const float Speed = 6, UnseenSpeed = 40;

    public static async Task AtClick(Node owner, Func<bool> wantsToGoOn, Func<bool> isOver)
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
                clock.Scale = !hasClicked ? 1 : wantsToGoOn() ? UnseenSpeed : Speed;
                return isOver();
            }, owner);
        }
        finally
        {
            clock.Scale = 1;
        }
    }
}
