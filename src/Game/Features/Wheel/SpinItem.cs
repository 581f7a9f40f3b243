/*
 * Puts one prize's picture and its count, written by Figures, on a place of the wheel; SpinPanel
 * calls Show for each when it opens.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A prize on the lucky wheel.</summary>
public sealed class SpinItem : MyBehaviour
{
    [Bound] private readonly Image icon = null!;
    [Bound] private readonly MyText num = null!;

    public void Show(SpinModel.SpinConfigClone prize)
    {
        icon.SpriteName = prize.icon;
        num.Value = Figures.Write(prize.num);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
