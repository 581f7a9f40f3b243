using ZendaFramework;

namespace MainGame;

/// <summary>The lessons that bring in the kinds of cards, by their names in <see cref="TableDataConfig.GuideConfig"/>, which has their levels.</summary>
public static class CardLessons
{
    /// <summary>The kinds that a lesson shows, and its words.</summary>
    public static (List<CardType> Kinds, LanguageDefine Key) Get(string guideName) => guideName switch
    {
        "guide_keylock" => ([CardType.Key, CardType.Lock], LanguageDefine.Game_CardGuide_LockKey),
        "guide_enchanted" => ([CardType.Enchanted], LanguageDefine.Game_CardGuide_Magic),
        "guide_multiplier" => ([CardType.Multiplier], LanguageDefine.Game_CardGuide_Mutiple),
        "guide_slot" => ([CardType.Slot], LanguageDefine.guide_special_card_slot),
        "guide_seal" => ([CardType.Seal], LanguageDefine.GuideSeal_Des1),
        "guide_magnet" => ([CardType.Magnet], LanguageDefine.GuideMagnet_Des1),
        "guide_golden" => ([CardType.Golden], LanguageDefine.GoldenCard_Des2),
        "guide_mirror" => ([CardType.Mirror], LanguageDefine.Mirror_GuideDes),
        "guide_head" => ([CardType.Head], LanguageDefine.Head_GuideDes),
        "guide_shutter" => ([CardType.Shutter], LanguageDefine.GuideShutter_Des1),
        "guide_sorcery" => ([CardType.Sorcery], LanguageDefine.Sorcery_GuideDes),
        "guide_heart" => ([CardType.Heart], LanguageDefine.HeartCard_Des),
        "guide_gloves" => ([CardType.Gloves], LanguageDefine.GlovesCard_GuideDes),
        "guide_silver" => ([CardType.Silver], LanguageDefine.SilverCard_Des),
        _ => ([], LanguageDefine.None),
    };
}
