namespace MainGame;

/// <summary>Offers a service of the game.</summary>
public interface ISystem : IArchitectureMember;
