using Cardwise.Host;

namespace MainGame;

/// <summary>Lets sparks play now and then. All cards keep one beat, so that between two the screen stands still and need not be drawn.</summary>
internal sealed class IdleBeat(Particles sparks) : Component
{
    private const float Seconds = 3.5f;

    private int last;

    private static int Beat => (int)(Engine.Current.Clock.Time / Seconds);

    protected override void OnEnable() => last = Beat;

    protected override void OnFrame()
    {
        if (Beat == last) return;
        last = Beat;
        sparks.Play();
    }
}
