namespace Cardwise.Look;

/// <summary>All scenes of this program.</summary>
public static class SceneList
{
    public static IReadOnlyList<Scene> All { get; } =
    [
        .. typeof(Scene).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Scene)) && !type.IsAbstract)
            .Select(type => (Scene)Activator.CreateInstance(type)!)
            .OrderBy(scene => scene.Name, StringComparer.Ordinal),
    ];

    public static Scene? Find(string name) => All.FirstOrDefault(scene => scene.Name == name.ToLowerInvariant());
}
