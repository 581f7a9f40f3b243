using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows what a level has collected, then flies into the bar. The marks of its script tell how far it is.</summary>
public sealed class TopTaskFlyIn : MyBehaviour
{
    [Bound] private readonly MyText amount = null!;

    private int collected;

    /// <summary>The length of its script.</summary>
    public float Seconds { get; set; }

    /// <summary>It begins with half the amount, which doubles before the player's eyes.</summary>
    public bool Doubles { get; set; }

    public bool HasLeft { get; private set; }

    public bool HasLanded { get; private set; }

    public void Play(int collections)
    {
        (collected, HasLeft, HasLanded) = (collections, false, false);
        Node.Active = true;
        amount.Value = "+" + Figures.Write(Doubles ? collections / 2 : collections);
        AudioHelper.PlaySoundByName("disolve");
        Get<Timeline>()!.Play();
    }

    public void Sign_OnDoubleFix()
    {
        AudioHelper.PlaySoundByName("sound_26");
        amount.Value = "+" + Figures.Write(collected);
    }

    public void Sign_OnItemStartFly() => HasLeft = true;

    public void Sign_OnSubmitFlyAnimCompleted() => HasLanded = true;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Get<Timeline>()!.Ended += () => Node.Active = false;
    }
}
