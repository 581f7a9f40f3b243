using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A button that begins the level anew and says what that costs.</summary>
public sealed class RestartButton : MyBehaviour
{
    [Bound] private readonly Node film = null!, glyph = null!, price = null!, wild = null!;
    [Bound("Content/Price/Amount")] private readonly MyText amount = null!;
    [Bound("Content/Label")] private readonly MyText label = null!;

    /// <param name="isForFilm">The player pays with a film and gets a wild card.</param>
    public void Show(int cost, bool isForFilm = false)
    {
        film.Active = wild.Active = isForFilm;
        glyph.Active = !isForFilm;
        price.Active = cost > 0 && !isForFilm;
        amount.Value = "−" + Figures.Write(cost);
    }

    public void SetLabel(GamePlayType playType) => label.Value = GamePanelHelper.GetRestartLabel(playType);

    protected override void OnCreate() => PageBinding.Bind(this);
}
