using Cardwise.Host;
using Cardwise.Look;

// Takes a PNG of any scene without a display: look components --size 810x1080 --out components.png
try
{
    var options = LookOptions.Parse(args);
    if (options.Lists || options.Scene.Length == 0)
    {
        foreach (var known in SceneList.All) Console.WriteLine($"{known.Name,-16} {known.About}{States(known)}");
        return 0;
    }

    var scene = SceneList.Find(options.Scene) ?? throw new FormatException($"There is no scene '{options.Scene}'; --list names all.");
    if (options.State.Length > 0 && !scene.States.Contains(options.State))
        throw new FormatException($"'{scene.Name}' has no state '{options.State}'{States(scene)}.");

    var path = options.Out.Length > 0 ? options.Out : $"{scene.Name}.png";
    using var host = new HeadlessHost();
    var fit = Math.Max(1080f / options.Size.Width, 1920f / options.Size.Height);
    host.Root.Size = new(options.Size.Width * fit, options.Size.Height * fit);
    scene.Build(host.Root, options);
    host.Run(options.Seconds ?? scene.Seconds);
    Snapshot.Save(host.Root, path, 1 / fit);
    Console.WriteLine(Path.GetFullPath(path));
    return 0;
}
catch (FormatException problem)
{
    Console.Error.WriteLine(problem.Message);
    return 2;
}

static string States(Scene scene) => scene.States.Count == 0 ? "" : $" (states: {string.Join(", ", scene.States)})";
