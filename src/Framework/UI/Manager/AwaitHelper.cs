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
}
