using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Paints a slow picture beside the game's thread. It takes one at a time, so that a window which is dragged through a hundred
/// sizes leaves no queue behind.
/// </summary>
internal sealed class Easel : IDisposable
{
    private readonly HashSet<object> failed = [];
    private Task<SKImage>? painting;
    private (SlowPicture Picture, float Scale) order;

    public bool IsBusy => painting != null;

    /// <summary>Does nothing while another picture is on it: whoever still wants theirs asks again in the next frame.</summary>
    public void TryBegin(SlowPicture picture, float scale)
    {
        if (IsBusy || failed.Contains(picture.Key)) return;
        order = (picture, scale);
        var size = picture.GetSize(PictureSketch.Limit(picture, scale));
        painting = Task.Run(() => picture.Paint(size));
    }

    /// <summary>The finished picture, after which the easel is free; null while there is none. One that fails is not tried again.</summary>
    public (SlowPicture Picture, float Scale, SKImage Pixels)? Take()
    {
        if (painting is not { IsCompleted: true } done) return null;
        painting = null;
        if (done.IsCompletedSuccessfully) return (order.Picture, order.Scale, done.Result);
        HostLog.Error("painting a picture, which stays a draft", done.Exception!.GetBaseException());
        failed.Add(order.Picture.Key);
        return null;
    }

    /// <summary>Waits: a program that ends while the drawing library is at work may crash.</summary>
    public void Dispose()
    {
        if (painting != null) Task.WaitAny(painting);
        Take()?.Pixels.Dispose();
    }
}
