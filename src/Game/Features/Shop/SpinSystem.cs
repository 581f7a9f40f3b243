namespace MainGame;

/// <summary>Turns the lucky wheel.</summary>
public sealed class SpinSystem : ISystem
{
    /// <summary>Subscribers have one more turn a day.</summary>
    public bool HasSubscribe() => false;
}
