/*
 * Gathers the scenes once, on first use, for the list, the gallery and the search by name.
 */
namespace Cardwise.Look;

/// <summary>All scenes of this program and all screens that have a layout.</summary>
public static class SceneList
{
    /// <summary>
    /// Reflection skips LayoutScene, whose constructor needs a path; FindAll adds one for each
    /// layout file.
    /// </summary>
    public static IReadOnlyList<Subject> All { get; } =
    [
        .. typeof(Subject).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Subject)) && type.GetConstructor(Type.EmptyTypes) != null && !type.IsAbstract)
            .Select(type => (Subject)Activator.CreateInstance(type)!)
            .Concat(LayoutScene.FindAll())
            .OrderBy(scene => scene.Name, StringComparer.Ordinal),
    ];

    /// <summary>
    /// Only the sought name is lowered, so a scene's own name must be in lower case to be found.
    /// </summary>
    public static Subject? Find(string name) => All.FirstOrDefault(scene => scene.Name == name.ToLowerInvariant());
}
