using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One reward in a row of them.</summary>
public sealed class LandRewardItem : MyBehaviour
{
    [Bound] private readonly Prize go = null!;
    [Bound] private readonly Node add = null!;

    /// <param name="isAdd">Another reward follows, after a plus sign.</param>
    public void Init(int id, int num, bool isAdd)
    {
        go.Show(id, num);
        add.Active = isAdd;
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
