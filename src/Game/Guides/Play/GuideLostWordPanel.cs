using ZendaFramework;

namespace MainGame;

/// <summary>Shows once where the words are that the player's books still miss.</summary>
[UIInfoConfig(nameof(GuideLostWordPanel))]
public sealed class GuideLostWordPanel : PlayGuide
{
    /// <summary>A tap that was meant for a card does not close it.</summary>
    private const float ReadSeconds = 0.5f;

    [Bound("Mask")] private readonly MyButton bgBtn = null!;

    private bool isCanClose;

    protected override int maxGuide => 1;

    protected override bool HasSubject => Screen.LostWords.Button.Active;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        TweenHelper.Delay(ReadSeconds, () => isCanClose = true, Node);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(bgBtn, () =>
        {
            if (isCanClose) NextGuide();
        });
    }

    protected override void ShowGuide(int step)
    {
        var button = Screen.LostWords.Button;
        Lift(button, takesTaps: true);
        Listen(button.Get<MyButton>()!, NextGuide);
        PointAt(button);
        SpeakAbove(button);
    }
}
