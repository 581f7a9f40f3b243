using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A holiday's figure, which greets the player once and then sways.</summary>
public sealed class GreetingFigure : MyBehaviour
{
    private const float GreetingSeconds = 0.9f;

    protected override void OnStart()
    {
        var animator = Get<Animator>()!;
        animator.Play("click");
        TweenHelper.Delay(GreetingSeconds, () => animator.Play("loop"), Node);
    }
}
