namespace MainGame;

/// <summary>The race for points, which does not run yet: there is nothing to see, and nothing to wait for.</summary>
public sealed class HomePanel_TopTask : MyBehaviour
{
    /// <summary>Lets the points fly in that were won since the last visit; done when all of it has been shown.</summary>
    public Task DoSubmitAnimAsync() => Task.CompletedTask;

    /// <summary>Goes when the race is over.</summary>
    public void CheckCompletedShowing()
    {
    }
}
