using Cardwise.Host;

namespace ZendaFramework;

public static class AwaitHelper
{
    private const int MostFrames = 1200;

    /// <summary>Waits until a panel of that class is open; null when none comes within some twenty seconds.</summary>
    public static async Task<T?> GetPanel<T>() where T : AbstractPanel
    {
        for (var frame = 0; frame < MostFrames && UIMgr.S.FindPanel<T>() == null; frame++) await Wait.NextFrame();
        return UIMgr.S.FindPanel<T>();
    }

    /// <summary>The same for a caller that may have the panel already.</summary>
    public static Task<T?> GetPanel<T>(T? win) where T : AbstractPanel => win != null ? Task.FromResult<T?>(win) : GetPanel<T>();
}
