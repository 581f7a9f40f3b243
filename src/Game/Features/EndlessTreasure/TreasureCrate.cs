/*
 * Base for a box of the treasure: Init lays out one config row, and a derived class decides in
 * OnClickBtn what a press on either button does. PopRewards and DoFinishAnim are the steps it can
 * play once the box is opened. Init also undoes what those two leave behind, so the same crate can
 * be given another row. OnCreate must have bound the nodes before Init touches them.
 */
using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A box as both screens of the treasure show it: what is in it, its price, and how it gives that up.</summary>
public abstract class TreasureCrate : MyBehaviour
{
    private const float LoneRewardScale = 1.1f;

    private readonly List<EndlessRewardItem> rewardItems = [];

    [Bound] private readonly Image bg = null!;
    [Bound] private readonly Node rewards = null!, lightEffect = null!, finishObj = null!;
    [Bound] private readonly Group buttons = null!;
    [Bound] private readonly MyButton freeBtn = null!, buyBtn = null!;
    [Bound("Foot/Latch/Buttons/FreeBtn/Label")] private readonly MyText freeTxt = null!;
    [Bound("Foot/Latch/Buttons/BuyBtn/Label")] private readonly MyText txtPrice = null!;

    public EndlessBoxConfigClass config { get; private set; } = null!;

    protected bool IsTaken { get; private set; }

    protected bool Glows { set => lightEffect.Active = value; }

    /// <summary>
    /// Looked up at each use, so the crate must be below a TreasureScreen whenever rewards leap.
    /// </summary>
    protected TreasureScreen Screen => Node.GetAbove<TreasureScreen>()!;

    public virtual void Init(EndlessBoxConfigClass row)
    {
        config = row;
        IsTaken = false;
        // Colours alternate along the chain: id 3 is blue, id 4 gold.
        bg.SpriteName = row.id % 2 == 1 ? "cove-box-blue" : "cove-box-gold";
        finishObj.Active = false;
        // PopRewards shrinks and fades the buttons to 0, so without these two lines a reused crate
        // would have none to see.
        buttons.Node.Scale = Vector2.One;
        buttons.Alpha = 1;
        buyBtn.Node.Active = EndlessTreasureSystem.IsSold(row);
        freeBtn.Node.Active = !buyBtn.Node.Active;
        // A sold row needs a shop item under its shopId, because the result is used without a null
        // check.
        if (buyBtn.Node.Active) txtPrice.Value = GameIAPMgr.S.GetShopItemInfoById(row.shopId)!.StorePrice.ToUpperInvariant();
        else freeTxt.Value = I18NMgr.GetCurStr(LanguageDefine.Ad_Free_Button).ToUpperInvariant();
        ShowRewards(EndlessTreasureSystem.Boxes.GetRewards(row.id)!);
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        freeBtn.Clicked += OnClickBtn;
        buyBtn.Clicked += OnClickBtn;
    }

    protected abstract void OnClickBtn();

    /// <summary>The button goes, and the things leap out one after another.</summary>
    protected async Task PopRewards()
    {
        // Set before the first await, so a caller sees the box as taken as soon as the call
        // returns its task.
        IsTaken = true;
        Glows = false;
        buttons.Node.ScaleTo(0, 0.28f).SetEase(Ease.InOutBack);
        buttons.FadeTo(0, 0.18f).SetDelay(0.1f);
        await Wait.Seconds(0.1f, Node);
        AudioHelper.PlaySoundByName("sound_4");
        foreach (var item in rewardItems)
        {
            await Wait.Seconds(0.05f, Node);
            // ShowRewards draws a lone reward larger, and its copy is scaled down for the leap.
            Screen.CreatPopRewardEffect(item, small: rewardItems.Count == 1);
        }
        await Wait.Seconds(0.5f, Node);
    }

    protected Task DoFinishAnim()
    {
        finishObj.Active = true;
        TweenHelper.DoScaleFromTo(finishObj, 0, 1, 0.25f).SetEase(Ease.OutBack);
        // The wait is twice as long as the tween, which leaves the finished mark standing for a
        // quarter of a second.
        return Wait.Seconds(0.5f, Node);
    }

    private void ShowRewards(int[][] things)
    {
        rewardItems.Clear();
        foreach (var (index, place) in rewards.Children.Index())
        {
            // The places are fixed nodes: with two things, the first two are filled and the others
            // hidden. Things beyond the number of places are not shown.
            place.Active = index < things.Length;
            if (!place.Active) continue;
            place.Scale = new(things.Length == 1 ? LoneRewardScale : 1);
            rewardItems.Add(place.Get<EndlessRewardItem>()!);
            rewardItems[^1].Init(things[index][0], things[index][1]);
        }
    }
}
