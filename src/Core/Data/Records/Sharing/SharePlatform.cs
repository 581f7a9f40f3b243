namespace MainGame;

/// <summary>Where results can be shared. Saves hold the names.</summary>
public enum SharePlatform
{
    Facebook = 0,
    Instagram = 1,
}
