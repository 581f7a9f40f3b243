using SkiaSharp;

namespace Cardwise.Host;

/// <summary>
/// Paints a slow picture beside the game's thread. It takes one order at a time, so that a window which is dragged through a
/// hundred sizes leaves no queue behind.
/// </summary>
public sealed class Easel<TOrder>(Func<TOrder, SKImage> paint) : IDisposable
    where TOrder : struct
{
    private readonly HashSet<TOrder> failed = [];
    private Task<SKImage>? painting;
    private TOrder order;

    public bool IsBusy => painting != null;

    /// <summary>The picture can be taken.</summary>
    public bool IsDone => painting is { IsCompleted: true };

    /// <summary>Does nothing while another picture is on it: whoever still wants theirs asks again in the next frame.</summary>
    public void TryBegin(TOrder wanted)
    {
        if (IsBusy || failed.Contains(wanted)) return;
        order = wanted;
        painting = Aside.Run(() => paint(order));
    }

    /// <summary>The finished picture, after which the easel is free; null while there is none. An order that fails is not tried again.</summary>
    public (TOrder Order, SKImage Pixels)? Take()
    {
        if (painting is not { IsCompleted: true } done) return null;
        painting = null;
        if (done.IsCompletedSuccessfully) return (order, done.Result);
        HostLog.Error("painting a picture, which stays a draft", done.Exception!.GetBaseException());
        failed.Add(order);
        return null;
    }

    /// <summary>Until the picture on it is finished.</summary>
    public void Wait()
    {
        if (painting != null) Task.WaitAny(painting);
    }

    /// <summary>Waits: a program that ends while the drawing library is at work may crash.</summary>
    public void Dispose()
    {
        Wait();
        Take()?.Pixels.Dispose();
    }
}
