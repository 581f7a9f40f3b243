/*
 * Picks one of a fixed set of shared trail-and-effect bundles from a card's type and state.
 * CardMono calls Of whenever it refreshes a face-up card and compares the result by reference with
 * the dress it wears, so particle nodes are rebuilt only when the bundle changes. Bundles only
 * describe; their AddTo calls create the nodes for one card.
 */
using System.Numerics;

namespace MainGame;

/// <summary>The effects and the trail of each kind of card.</summary>
internal sealed class CardDress(CardTrail? trail, params CardEffect[] effects)
{
    private const string Gold = "#FFC53A", Violet = "#B57BFF", Emerald = "#3FD9A8", Ice = "#8FDCFF", Rose = "#FF6F9F";

    /// <summary>
    /// Built just like Wild, yet distinct from it by reference, which is how CardMono knows when to
    /// add the wild control.
    /// </summary>
    public static readonly CardDress None = new(null);

    /// <summary>A wild card and nothing else; it says so.</summary>
    public static readonly CardDress Wild = new(null);

    /// <summary>
    /// Static fields initialise in textual order, so this and MirrorFlash must stay above Mirror
    /// and ShutterMirror, which would otherwise capture null.
    /// </summary>
    private static readonly CardTrail MirrorTrail = new("mirror_card_trail", Ice);
    private static readonly CardEffect MirrorFlash = CardEffect.Pop("mirror_card_ef", Ice);

    private static readonly CardDress Key = new(new("key_card_trail", Gold), CardEffect.Glint("key_card_idle", Gold, new Vector2(50, 40), CardEffect.Emblem));
    private static readonly CardDress Enchanted = Magic("magic", Violet);
    private static readonly CardDress Sorcery = Magic("sorcery", Emerald);
    private static readonly CardDress Mirror = new(MirrorTrail, CardEffect.Glint("mirror_card", "#FFFFFF", new Vector2(80, 120)), MirrorFlash);
    private static readonly CardDress ShutterMirror = new(MirrorTrail, MirrorFlash);
    private static readonly CardDress Gloves = new(new("gloves_card_trail", "#FFFFFF", "puff"));

    private static readonly CardDress Heart = new(
        new("love_card_trail", Rose, "love"),
        CardEffect.Rise("love_card_idleef", Rose, EffectMoment.Paired, "love"),
        CardEffect.Pop("love_card_pop", Rose, EffectMoment.Mending, "love"));

    public CardTrail? Trail => trail;

    public CardEffect[] Effects => effects;

    public static CardDress Of(BaseCard card) => card switch
    {
        KeyCard { IsUseful: true } => Key,
        EnchantedCard or EnchantedCloneCard => Enchanted,
        SorceryCard or SorceryCloneCard => Sorcery,
        MirrorCard => Mirror,
        ShutterMirrorCard => ShutterMirror,
        HeartCard => Heart,
        GlovesCard => Gloves,
        NormalCard { data.IsWild: true } => Wild,
        _ => None,
    };

    /// <summary>
    /// The moments are the defaults of Pop and Rise: "magic" gives magic_card_pop at Landing and
    /// magic_card_light while InTray.
    /// </summary>
    private static CardDress Magic(string kind, string color) =>
        new(new($"{kind}_card_trail", color), CardEffect.Pop($"{kind}_card_pop", color), CardEffect.Rise($"{kind}_card_light", color));
}
