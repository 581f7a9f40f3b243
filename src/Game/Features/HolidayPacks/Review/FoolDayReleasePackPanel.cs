/*
 * Lists shop entries from 60 upward, one per row of the layout, and wires their buy buttons only
 * while GlobalVar.IOSChecking is set.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The picnic packs for a reviewer.</summary>
[UIInfoConfig(nameof(FoolDayReleasePackPanel))]
public sealed class FoolDayReleasePackPanel : ReviewPacksPanel
{
    protected override int FirstShopId => 60;

    protected override bool Sells => GlobalVar.IOSChecking;

    protected override void OnUIInit()
    {
        base.OnUIInit();
        AudioHelper.PlaySoundByName("add_one_tip");
    }
}
