using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Looks once for a newer version in the store and brings it, if it can be had while the player plays.</summary>
internal static class StoreUpdate
{
    public static async Task InAppUpdate(IStoreUpdates store)
    {
        Log.Log_SDK("check app update");
        var kinds = await store.Check();
        if (kinds.Count > 0) await StartAppUpdate(store, kinds.Contains(UpdateKind.Flexible) ? UpdateKind.Flexible : UpdateKind.Immediate);
    }

    private static async Task StartAppUpdate(IStoreUpdates store, UpdateKind kind)
    {
        Log.Log_SDK("start app update");
        await store.Start(kind);
        Log.Log_SDK("update down load finish");
        if (kind == UpdateKind.Flexible) await OnFlexibleUpdateComplete(store);
    }

    private static async Task OnFlexibleUpdateComplete(IStoreUpdates store)
    {
        await Wait.NextFrame();
        await store.Complete();
    }
}
