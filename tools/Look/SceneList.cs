namespace Cardwise.Look;

/// <summary>All scenes of this program and all screens that have a layout.</summary>
public static class SceneList
{
    public static IReadOnlyList<Scene> All { get; } =
    [
        .. typeof(Scene).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Scene)) && type.GetConstructor(Type.EmptyTypes) != null && !type.IsAbstract)
            .Select(type => (Scene)Activator.CreateInstance(type)!)
            .Concat(LayoutScene.FindAll())
            .OrderBy(scene => scene.Name, StringComparer.Ordinal),
    ];

    public static Scene? Find(string name) => All.FirstOrDefault(scene => scene.Name == name.ToLowerInvariant());
}
