using System.Numerics;

namespace MainGame;

/// <remarks>The pieces of a gift as they arrive in the level.</remarks>
public sealed partial class GamePanel
{
    /// <summary>The last plain card that lies open, or else the top one of the stock.</summary>
    private BaseCard? ScoutWildCard => Run.Board.Grid.GetEndCardThatCanBeWild() ?? Run.Board.Extra.GetEndCardThatCanBeWild();

    /// <summary>Where a given wild card would land; zero when no card can become one.</summary>
    public Vector2 GetScoutWildCardPos() => ScoutWildCard is { } card ? Board.GetMono(card).Node.Position : Vector2.Zero;

    public void PlayScoutWildCardGift() => ScoutWildCard?.SetWord(CardData.Wild);

    /// <summary>The cards that the pile was given come into sight.</summary>
    internal void PlayScoutAddExtraCardGift()
    {
        AudioHelper.PlaySoundByName("add_theme");
        Board.PlayAddExtraCard();
    }
}
