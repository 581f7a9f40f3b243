namespace MainGame;

/// <summary>What is known of the player's first start, for this run of the program.</summary>
public sealed class PlayerModule : IModel
{
    public BindableProperty<DateTime> installTime { get; } = new();

    public BindableProperty<bool> isShowedGameStartGuide { get; } = new();

    public bool isFirstOpen => installTime.Value == DateTime.MinValue;
}
