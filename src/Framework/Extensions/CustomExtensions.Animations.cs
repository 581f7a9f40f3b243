using Cardwise.Host;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>Holds the pose that a state has at a share of its length, until <see cref="PlayAnim"/> moves on.</summary>
    public static void SampleAnim(this Animator animator, string stateName, float normalizedTime)
    {
        animator.Play(stateName, normalizedTime);
        animator.Speed = 0;
    }

    /// <summary>Plays the clip at its own speed, if there is one of that name.</summary>
    public static void PlayAnim(this Animator? anim, string clipName)
    {
        if (anim == null || !anim.Has(clipName)) return;
        anim.Speed = 1;
        anim.Play(clipName);
    }

    /// <summary>Has the clip call a method at its end, from the next time it is played. Starting it is left to the caller.</summary>
    public static void AddAnimationEventAndPlay(this Animator anim, string clipName, string evnetFunction) => anim.States =
        [.. anim.States.Select(clip => clip.Name == clipName ? clip with { Marks = [.. clip.Marks, new(clip.Length, evnetFunction)] } : clip)];
}
