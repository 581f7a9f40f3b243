namespace Cardwise.Host;

/// <summary>Looks once a frame, before it is drawn, for arrangements that are out of date.</summary>
internal sealed class ArrangerList
{
    private readonly List<Arranger> arrangers = [];

    public void Add(Arranger arranger) => arrangers.Add(arranger);

    public void Remove(Arranger arranger) => arrangers.Remove(arranger);

    public void Run()
    {
        for (var i = 0; i < arrangers.Count; i++)
        {
            var arranger = arrangers[i];
            try
            {
                if (arranger.IsOutdated) Layout.RebuildNow(TopOf(arranger.Node));
            }
            catch (Exception exception)
            {
                HostLog.Error($"layout of {arranger.Node.PathName}", exception);
            }
        }
    }

    /// <summary>A change of size may concern every arranged node above.</summary>
    private static Node TopOf(Node node)
    {
        while (node.Parent?.Get<Arranger>() is { IsRunning: true }) node = node.Parent;
        return node;
    }
}
