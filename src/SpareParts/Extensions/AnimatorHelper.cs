using Cardwise.Host;

namespace ZendaFramework;

public static class AnimatorHelper
{
    /// <summary>Seconds that a state of the animator takes; 0 when it has none of that name.</summary>
    public static float GetAnimatorLength(Animator animator, string name) =>
        animator.States.FirstOrDefault(state => state.Name == name)?.Length ?? 0;
}
