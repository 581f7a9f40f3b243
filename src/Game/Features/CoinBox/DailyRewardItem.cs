/*
 * Passes texts and visibility from its owner to the bound nodes, and clicks back to the owner. It
 * decides nothing: showing the time does not hide the button, so the owner switches both.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A row of the coin box: so many coins, and a button or the time until it is back.</summary>
public sealed class DailyRewardItem : MyBehaviour
{
    [Bound] private readonly MyText txt = null!;
    [Bound("Btn/Content/Label")] private readonly MyText btnTxt = null!;
    [Bound] private readonly MyButton btn = null!;
    [Bound] private readonly Node time = null!;
    [Bound("Time/Label")] private readonly MyText timeTxt = null!;

    private Action? clicked;

    public void SetTxt(string amount) => txt.Value = amount;

    public void SetBtnTxt(string caption) => btnTxt.Value = caption;

    public void SetTimeTxt(string left) => timeTxt.Value = left;

    public void ShowBtn() => btn.Node.Active = true;

    public void HideBtn() => btn.Node.Active = false;

    public void ShowTime() => time.Active = true;

    public void HideTime() => time.Active = false;

    /// <summary>
    /// Listeners add up, so one that is added twice runs twice per click.
    /// </summary>
    public void AddBtnListener(Action call) => clicked += call;

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        // Reads the field at the click, so listeners may also come later.
        btn.Clicked += () => clicked?.Invoke();
    }
}
