using System.Reflection;
using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIMgr
{
    /// <summary>
    /// Queues what a panel needs beside its layout. Its class tells that with a static <c>PrepareDynamicResource(args)</c>, which
    /// gives one name or several.
    /// </summary>
    public static void CollectDynamicResource(UIData data, ResLoader loader, object?[]? args)
    {
        if (data.panelClassType?.GetMethod("PrepareDynamicResource", BindingFlags.Static | BindingFlags.Public) is not { } prepare) return;
        try
        {
            var wanted = prepare.Invoke(null, [args]);
            if (wanted is string name) loader.Add2Load(name);
            else if (wanted is IReadOnlyList<string> names) loader.Add2Load(names);
        }
        catch (TargetInvocationException exception)
        {
            HostLog.Error($"the resources of {data.name}", exception.InnerException!);
        }
    }
}
