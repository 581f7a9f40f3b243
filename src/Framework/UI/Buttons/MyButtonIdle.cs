/*
 * Loops its node's scale between 1 and 0.95 from creation until the component is destroyed, 1.4
 * seconds for a whole breath.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Lets its node breathe for as long as it is there.</summary>
public sealed class MyButtonIdle : Component
{
    private const float HalfBreath = 0.7f;

    private Sequence? seq;

    public void PlayIdle() => seq?.Resume();

    public void Stop()
    {
        seq?.Kill();
        seq = null;
    }

    protected override void OnCreate()
    {
        seq = new Sequence();
        seq.Append(Node.ScaleTo(0.95f, HalfBreath).SetEase(Ease.InOutQuad));
        seq.Append(Node.ScaleTo(1, HalfBreath).SetEase(Ease.InOutQuad));
        seq.SetLoops(-1).BindTo(Node);
    }

    protected override void OnDestroy()
    {
        Stop();
        // The loop may end in the middle of a breath, so full size is put back by hand.
        Node.Scale = new(1);
    }
}
