namespace MainGame;

/// <summary>The little that this project needs of the features above it, where no event of the bus says it.</summary>
public interface IUpperGame
{
    /// <summary>Registers the models that exist from the start, in the order in which they are initialised.</summary>
    void InitModel(PlayerArchitecture root);

    /// <summary>The same for the systems, which are initialised after all models.</summary>
    void InitSystem(PlayerArchitecture root);

    /// <summary>The player has just been given freedom from ads.</summary>
    void OnNoAdsGained();

    /// <summary>It has become known whether the player came through a link.</summary>
    void OnUserSourceKnown();

    /// <summary>The record of the notifications begins a new day.</summary>
    void OnNewNotificationDay();
}
