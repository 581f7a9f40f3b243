namespace MainGame;

/// <summary>Holds state of the game.</summary>
public interface IModel : IArchitectureMember;
