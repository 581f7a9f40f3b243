using Cardwise.Host;

namespace MainGame;

/// <remarks>What moves on a card. All that rests is part of its one picture, so the slots of most cards are empty.</remarks>
public sealed partial class CardMono
{
    private readonly List<(EffectMoment Moment, Particles Sparks)> effects = [];
    private CardDress dress = CardDress.None;
    private Node? emblem;
    private Tween? trailEnd;

    /// <summary>Behind the card; awake only while the card flies.</summary>
    public Node Trail { get; private set; } = null!;

    /// <summary>On the face: an emblem that has come alive, or the wild card's name.</summary>
    public Node Special { get; private set; } = null!;

    /// <summary>On the face, above all: sparks and lights.</summary>
    public Node Effect { get; private set; } = null!;

    public HeartState Heart { get; private set; }

    /// <summary>A heart breaks, mends or beats.</summary>
    public void PlayAni(HeartState state)
    {
        if (Heart == state) return;
        var mends = Heart == HeartState.Broken;
        Heart = state;
        Sync();
        SetEmblem(state == HeartState.Beating ? LivingEmblem.Heart(Special) : null);
        if (mends) PlayEffects(EffectMoment.Mending);
    }

    /// <summary>A seal stirs, or comes to rest.</summary>
    public void TryIdle(bool stirs)
    {
        if (stirs != (emblem != null)) SetEmblem(stirs ? LivingEmblem.Seal(Special, picture.Look.Note) : null);
    }

    /// <summary>Puts a node onto the face, until the card becomes another kind.</summary>
    public void AddSpecialItem(Node item) => item.SetParent(Special, keepPlace: false);

    internal void PlayEffects(EffectMoment moment)
    {
        foreach (var effect in effects)
            if (effect.Moment == moment) effect.Sparks.Play();
    }

    private void SetEmblem(Node? living)
    {
        emblem?.Destroy();
        emblem = living;
    }

    /// <summary>Fills the slots for what the card is now. A card that has never been seen needs nothing yet.</summary>
    private void RefreshSlots()
    {
        if (!IsShown)
        {
            HideSpecial();
            HideEffect();
            return;
        }
        ShowSpecial();
        ShowEffect();
        if (CardDress.Of(card) is var wanted && wanted != dress) Dress(wanted);
        foreach (var (moment, sparks) in effects)
        {
            if (moment == EffectMoment.InTray) Keep(sparks, card.selected);
            if (moment == EffectMoment.Paired) Keep(sparks, Heart != HeartState.Broken);
        }

        static void Keep(Particles sparks, bool isOn)
        {
            if (!isOn) sparks.Stop();
            else if (!sparks.IsPlaying) sparks.Play();
        }
    }

    private void Dress(CardDress wanted)
    {
        RemoveSpecialItem();
        dress = wanted;
        foreach (var effect in dress.Effects) effects.Add((effect.Moment, effect.AddTo(Effect)));
        dress.Trail?.AddTo(Trail);
        // A copy shows its face only as it sets off.
        if (isMoving && GameSortingOrder.IsTop) ShowTrail();
        if (dress == CardDress.Wild) WildControl.AddTo(Special);
    }

    /// <summary>Empties all three slots.</summary>
    public void RemoveSpecialItem()
    {
        RemoveEffect();
        RemoveSpecial();
        RemoveTrail();
    }

    public void RemoveEffect()
    {
        effects.Clear();
        Effect.DestroyChildren();
    }

    public void RemoveSpecial()
    {
        (emblem, Heart) = (null, HeartState.Broken);
        Special.DestroyChildren();
    }

    public void RemoveTrail() => Trail.DestroyChildren();

    /// <summary>Until the card turns over.</summary>
    public void ShowEffect() => Effect.Active = true;

    public void HideEffect() => Effect.Active = false;

    /// <inheritdoc cref="ShowEffect"/>
    public void ShowSpecial() => Special.Active = true;

    public void HideSpecial() => Special.Active = false;

    public void ShowTrail()
    {
        trailEnd?.Kill();
        Trail.Active = Trail.Children.Count > 0;
        foreach (var item in Trail.Children) item.Get<Particles>()?.Play();
    }

    /// <summary>What the card has left behind fades by itself.</summary>
    public void HideTrail()
    {
        if (!Trail.Active) return;
        foreach (var item in Trail.Children) item.Get<Particles>()?.Stop();
        trailEnd?.Kill();
        trailEnd = Tween.Delay(CardTrail.FadeSeconds, () => Trail.Active = false).BindTo(Trail);
    }
}
