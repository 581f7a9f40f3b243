using System.Reflection;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>A new object of the class with that full name; null when there is no such class, it is no T, or it cannot be made.</summary>
    public static T? CreateHandler<T>(this string? className) where T : class
    {
        if (string.IsNullOrEmpty(className)) return null;
        try
        {
            var type = AppDomain.CurrentDomain.GetAssemblies().Select(assembly => assembly.GetType(className)).FirstOrDefault(found => found != null);
            if (type == null) HostLog.Error("Not Find Handler Class:" + className);
            else if (type.IsAssignableTo(typeof(T))) return (T?)Activator.CreateInstance(type, nonPublic: true);
        }
        catch (Exception exception)
        {
            HostLog.Error("creating " + className, exception);
        }
        return null;
    }

    /// <summary>The names of the type's own fields that are public, or private and filled from a layout.</summary>
    public static List<string> GetSerializeFieldProperty(this Type type) =>
    [
        .. type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            .Where(field => field.IsPublic || (field.IsPrivate && field.IsDefined(typeof(BoundAttribute))))
            .OrderBy(field => field.MetadataToken)
            .Select(field => field.Name),
    ];
}
