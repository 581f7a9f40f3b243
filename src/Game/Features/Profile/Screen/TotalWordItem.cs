using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The words of one length as a bar that grows to its share of the longest one. Short bars have room for their number, and are filled
/// as far as their share goes.
/// </summary>
public sealed class TotalWordItem : MyBehaviour
{
    private const float EmptyWidth = 100;
    private const float MiniWith = 130;
    private const float MaxWith = 716;
    private const float GrowSeconds = 0.8f;

    [Bound] private readonly Node progressImage = null!, share = null!;
    [Bound] private readonly MyText count = null!;

    public static float GetNativeWidth(int maxWordCount, int curWordCount) =>
        curWordCount == 0 ? EmptyWidth : Math.Max(MiniWith, MaxWith * curWordCount / maxWordCount);

    public void Init(int maxWordCount, int curWordCount)
    {
        count.Value = Figures.Write(curWordCount);
        share.Width = curWordCount == 0 ? 0 : MaxWith * curWordCount / maxWordCount;
        Tween.Float(EmptyWidth, GetNativeWidth(maxWordCount, curWordCount), GrowSeconds, width => progressImage.Width = width).BindTo(Node);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
