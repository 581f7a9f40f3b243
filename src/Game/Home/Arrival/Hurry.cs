using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Points, stars and pearls take seconds to fly in after every win, and so does the next level. A player who clicks meanwhile has
/// seen enough: the rest runs fast, in the same order. Popups keep their own pace.
/// </summary>
internal static class Hurry
{
    private const float Speed = 6, UnseenSpeed = 40;

    private static Engine Engine => Engine.Current;

    /// <summary>On the home screen, and faster than one can see if the player wants to go on.</summary>
    public static Task AtClick(Node owner, Func<bool> wantsToGoOn, Func<bool> isOver) =>
        AtClick(owner, UIMgr.S.IsBackHomePanel, () => wantsToGoOn() ? UnseenSpeed : Speed, isOver);

    /// <summary>On the play screen, while it takes no taps. Ends with the show.</summary>
    public static async Task AtClick(GamePanel screen, Task show)
    {
        await AtClick(screen.Board.Cards, () => !StepGuide.IsCovered(screen, below: null), UseUp, () => show.IsCompleted);
        await show;

        // The screen may listen again before the player lets go of the button.
        static float UseUp()
        {
            Engine.Pointer.Cancel();
            return Speed;
        }
    }

    private static async Task AtClick(Node owner, Func<bool> isInSight, Func<float> getSpeed, Func<bool> isOver)
    {
        var hasClicked = false;
        try
        {
            await Wait.Until(() =>
            {
                hasClicked = isInSight() && (hasClicked || Engine.Pointer.PressedThisFrame);
                Engine.Clock.Scale = hasClicked ? getSpeed() : 1;
                return isOver();
            }, owner);
        }
        finally
        {
            Engine.Clock.Scale = 1;
        }
    }
}
