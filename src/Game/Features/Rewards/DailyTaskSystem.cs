namespace MainGame;

/// <summary>The rules of the word missions, which this build has switched off.</summary>
public sealed class DailyTaskSystem : ISystem
{
    /// <summary>Shows the progress that was made since the last such scene.</summary>
    public void TriggerToShowTaskPopCard(int scene)
    {
    }
}
