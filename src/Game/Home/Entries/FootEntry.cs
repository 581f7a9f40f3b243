namespace MainGame;

/// <summary>A tile at the foot of the home screen that stands in for a tab. The screen says what a tap does.</summary>
public abstract class FootEntry : HomeEntry
{
    private Action? tapped;

    /// <summary>Takes the place of the listener before it.</summary>
    public void AddListener(Action action) => tapped = action;

    protected sealed override void OnBtn() => tapped?.Invoke();
}
