namespace MainGame;

/// <summary>The tabs below the home screen, from left to right.</summary>
public enum HomeTab
{
    Bookshelf = 0,
    Profile = 1,
    Home = 2,
    Shop = 3,
    Landscapes = 4,
}
