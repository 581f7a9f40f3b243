namespace MainGame;

/// <summary>The sizes of the travel journal's photos.</summary>
public enum PhotoType
{
    Big = 1,
    Middle = 2,
    Small = 3,
}
