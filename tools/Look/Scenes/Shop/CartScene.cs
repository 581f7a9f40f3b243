/*
 * Opens the shopping cart over the home screen and packs it by tapping the parts that a state
 * names. Two of the states run on the Priced save, whose store is opened before the game starts.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class CartScene : PlayedScene
{
    public override string About => "the bag that players pack themselves";

    protected override SavedGame Save => new(Level: 72);

    /// <summary>
    /// The copy keeps level 72 and changes only what runs before the start.
    /// </summary>
    private SavedGame Priced => Save with { BeforeStart = PricedStore.Open };

    protected override IReadOnlyList<State> Table =>
    [
        new("empty", game => Pack(game)),
        new("one", game => Pack(game, "Entry2/Root")),
        new("four", game => Pack(game, "Entry1/Root", "Entry3/Root", "Entry6/Root", "Entry4/Root")),
        new("full", game => Pack(game, "BuyBtn")),
        new("priced", game => Pack(game, "BuyBtn")) { Save = Priced },
        new("savings", game => Pack(game, "DesBtn")) { Save = Priced, Seconds = 1 },
    ];

    /// <summary>
    /// The taps run in the order given, all inside the cart. With none, the cart stays as it
    /// opened, which is the state "empty".
    /// </summary>
    private static void Pack(PlayedGame game, params string[] taps)
    {
        game.Robot.GoHome();
        ShoppingCartPanel.Open(1);
        foreach (var part in taps) game.Tap<ShoppingCartPanel>(part);
    }
}
