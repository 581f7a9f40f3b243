namespace MainGame;

/// <summary>A tool that models, systems and screens share.</summary>
public interface IUtility : IArchitectureMember;
