using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>New letters for many cards at once: they change while nobody sees them.</remarks>
public sealed partial class BoardView
{
    /// <summary>The last shuffle or gloves effect, to wait for.</summary>
    public Task NewLetters { get; private set; } = Task.CompletedTask;

    public void BoardShuffled(List<BaseCard> cards)
    {
        var shuffled = cards.ConvertAll(GetMono);
        NewLetters = Shuffle(shuffled);
    }

    public void GlovesUsed(List<BaseCard> cards)
    {
        var changed = cards.ConvertAll(GetMono);
        changed.ForEach(view => view.Hold());
        NewLetters = PlayGloves(changed);
    }

    /// <summary>Seconds that the effects of the word before take, so that the gloves come after them.</summary>
    public float GlovesDelay { get; set; }

    private async Task Shuffle(List<CardMono> shuffled)
    {
        const float gatherSeconds = 0.25f, restSeconds = 0.75f, backSeconds = 0.1f;
        foreach (var view in shuffled)
        {
            view.Hide();
            view.MoveLocal(Vector2.Zero, gatherSeconds);
        }
        await Wait.Seconds(restSeconds, Cards);
        foreach (var (place, view) in shuffled.Index())
        {
            CardSounds.Deal(place);
            view.MoveLocal(view.Home, backSeconds, () => view.Release());
            await Wait.Seconds(DealInterval, Cards);
        }
        // A magnet would pull its partner out of the flight back.
        await Wait.Seconds(backSeconds, Cards);
        OpenCardsChanged?.Invoke();
    }

    private async Task PlayGloves(List<CardMono> changed)
    {
        const float beforeSeconds = 0.7f, mixSeconds = 1.5f, apart = 0.01f;
        await Wait.Seconds(GlovesDelay, Cards);
        AudioHelper.PlaySoundByName("glovesound1");
        var hand = ShowGloves();
        await Wait.Seconds(beforeSeconds, Cards);
        foreach (var view in changed)
        {
            view.GlovesMove(Vector2.Zero, hide: true);
            await Wait.Seconds(apart, Cards);
        }
        for (var round = 0; round < 2; round++)
        {
            AudioHelper.PlaySoundByName("glovesound2");
            await Wait.Seconds(mixSeconds / 2, Cards);
        }
        AudioHelper.PlaySoundByName("glovesound3");
        hand.Destroy();
        foreach (var view in changed)
        {
            view.Release(animated: false);
            view.GlovesMove(view.Home, hide: false);
            await Wait.Seconds(apart, Cards);
        }
        await Wait.Seconds(CardMono.MoveSeconds, Cards);
        OpenCardsChanged?.Invoke();
    }

    /// <summary>A glove that stirs in the middle of the board.</summary>
    private Node ShowGloves()
    {
        var node = new Node("Gloves", Cards) { Size = new(300, 300), Scale = new(0.4f) };
        node.Add<LetterCard>().Look = new("card-gloves", CardLettering.None);
        node.MoveToFront();
        node.ScaleTo(1.6f, 0.35f).SetEase(Ease.OutBack);
        node.RotateTo(16, 0.22f).SetLoops(-1, LoopKind.Yoyo).SetEase(Ease.InOutSine);
        return node;
    }
}
