/*
 * Fills one reward tile with its icon and amount. OnCreate binds the two fields, which must happen
 * before Init uses them; Init then gets the amount's wording from Describe.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One of the things that the player was given, with how many.</summary>
public sealed class RewardItem : MyBehaviour
{
    [Bound] private readonly Image icon = null!;
    [Bound("Item/Count/Label")] private readonly MyText cardNum = null!;

    public void Init(int propId, int num)
    {
        icon.SpriteName = this.GetModel<ItemModel>().GetItemIconStr(propId);
        cardNum.Value = Describe(propId, num);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    /// <summary>
    /// For NoAds the number picks a duration: 2 reads as 7 days and 4 as forever. A kind outside 1
    /// to 4 falls through and is written as a plain number.
    /// </summary>
    private static string Describe(int propId, int num) => (propId, num) switch
    {
        (ItemId.DoubleReward, _) => I18NMgr.GetCurStr(LanguageDefine.reward_minutes, num),
        (ItemId.NoAds, 1) => I18NMgr.GetCurStr(LanguageDefine.reward_days, 3),
        (ItemId.NoAds, 2) => I18NMgr.GetCurStr(LanguageDefine.reward_days, 7),
        (ItemId.NoAds, 3) => I18NMgr.GetCurStr(LanguageDefine.reward_days, 14),
        (ItemId.NoAds, 4) => I18NMgr.GetCurStr(LanguageDefine.reward_forever),
        _ => Figures.Write(num),
    };
}
