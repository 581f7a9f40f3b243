/*
 * Draws one node's button as locked, open or claimed. SetData must come first, since SetCompleted
 * reads the node for colour and cost. SetLock keeps the flag and the padlock in step, while
 * TryToUnlock clears the flag at once and leaves the padlock visible for its animation. A locked
 * button still takes taps; the screen that hears them decides what follows.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The button of a shell or of the wreck: its cost in pearls or its price, with a padlock until its turn has come.</summary>
public sealed class DDJLockBtn : MyBehaviour
{
    [Bound(".")] private readonly MyButton button = null!;
    [Bound(".")] private readonly Shape face = null!;
    [Bound("Content/Icon")] private readonly Node pearl = null!;
    [Bound("Content/Label")] private readonly MyText label = null!;
    [Bound("Lock")] private readonly Animator padlock = null!;

    private DDJMainClass node = null!;
    private string lockingAnim = "Shake";

    [field: Bound("Spot")] public Node HandSpot { get; } = null!;

    public bool IsLocked { get; private set; }

    public void SetData(DDJMainClass data, bool isLocked, bool isCompleted)
    {
        node = data;
        // The lock is set before the completion, because a completed node clears it again: claimed
        // wins over locked.
        SetLock(isLocked);
        SetCompleted(isCompleted);
    }

    public void SetLock(bool isLocked)
    {
        padlock.Node.Active = IsLocked = isLocked;
        if (isLocked) padlock.Play("Shut");
    }

    public void SetCompleted(bool isCompleted)
    {
        if (isCompleted) SetLock(false);
        var color = isCompleted ? "grey" : node.IsPaid ? "orange" : "green";
        (face.StyleName, label.StyleName) = ($"small-button {color}", $"button {color}");
        button.Interactable = !isCompleted;
        pearl.Active = !isCompleted && !node.IsPaid;
        // A paid node whose product the shop does not know gets an empty label.
        label.Value = isCompleted ? I18NMgr.GetCurStr(LanguageDefine.reward_claimed)
            : node.IsPaid ? GameIAPMgr.S.GetShopItemInfoById(node.ShopId)?.StorePrice ?? ""
            : Figures.Write(node.PearlCost);
    }

    public void TryToUnlock()
    {
        IsLocked = false;
        // The padlock may be hidden here, as on a first shell that is already open, and must be
        // shown for the animation to be seen.
        padlock.Node.Active = true;
        padlock.Play("Open");
    }

    public void PlayLockingAnim()
    {
        if (!IsLocked) return;
        AudioHelper.PlaySoundByName("shakechain");
        padlock.Play(lockingAnim);
    }

    public void SetLocingAnimName(string animName) => lockingAnim = animName;

    protected override void OnCreate() => PageBinding.Bind(this);
}
