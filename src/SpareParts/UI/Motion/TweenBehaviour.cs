using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A motion that the layout describes and code, or the start of the screen, sets off.</summary>
public abstract class TweenBehaviour : Component
{
    public bool AutoPlayOnStart { get; set; }

    public abstract void StartAnim(float delayTime = 0);

    public abstract void StopAnim();

    protected override void OnStart()
    {
        if (AutoPlayOnStart) StartAnim();
    }
}
