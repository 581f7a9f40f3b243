namespace ZendaFramework;

/// <summary>A round window that closes over the old panel and opens over the new one.</summary>
public sealed class FadeInOutAction : ITransitionAction
{
    private SwitchAnimShaderEffect effect = null!;

    public ITransitionHandler transitionHandler { get; set; } = null!;

    public void PrepareTransition()
    {
        var cover = transitionHandler.transitionPanel.Cover;
        cover.Alpha = 1;
        effect = cover.Node.GetOrAdd<SwitchAnimShaderEffect>();
        transitionHandler.OnTransitionPrepareFinish();
    }

    public void TransitionIn(AbstractPanel? panel) => effect.FadeIn(transitionHandler.OnTransitionInFinish);

    public void TransitionOut(AbstractPanel? panel) => effect.FadeOut(transitionHandler.OnTransitionOutFinish);
}
