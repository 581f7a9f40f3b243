namespace MainGame;

/// <summary>The analytics services that events can go to.</summary>
public enum EventPlatform
{
    All = 0,
    Firebase = 1,
    Facebook = 2,
    Adjust = 3,
    AppsFlyer = 4,
}
