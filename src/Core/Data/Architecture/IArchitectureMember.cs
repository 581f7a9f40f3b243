namespace MainGame;

/// <summary>What lives in the architecture root and reaches the others there by their class.</summary>
public interface IArchitectureMember
{
    /// <summary>Runs once, when everything that is registered exists.</summary>
    void OnInit()
    {
    }

    /// <summary>The root is torn down: listeners have to go.</summary>
    void OnDeinit()
    {
    }
}
