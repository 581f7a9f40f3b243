using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One thing in the row of a bundle.</summary>
public sealed class LongShopListItem : Component
{
    private const float PopSeconds = 0.2f;

    public void SetIcon(string sprite) => Node.Find<Image>("Icon")?.SpriteName = sprite;

    public void SetTxt(string text) => Node.Find<MyText>("Num")?.Value = text;

    /// <summary>It keeps its place in the row.</summary>
    public void Hide() => Node.Scale = new(0);

    public void Show() => Node.ScaleTo(1, PopSeconds).SetEase(Ease.OutBack);
}
