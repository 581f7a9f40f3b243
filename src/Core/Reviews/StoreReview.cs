using ZendaFramework;

namespace MainGame;

/// <summary>Hands a happy player to the store. He never hears of a failure.</summary>
public sealed class StoreReview : TSingleton<StoreReview>
{
    public IStoreReviews Service { get; set; } = new NoStoreReviews();

    public async Task Run()
    {
        Log.i("try do review");
        try
        {
            await Service.Launch(await Service.Request());
            Log.i("open review over !");
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.e("in app review error:" + exception.Message);
        }
    }
}
