/*
 * Takes one picture, draws a gallery or lists the scenes, as the options ask. A folder for all
 * pictures comes before the list, and the list before a single picture. The exit code tells
 * Gallery, which starts this program for each picture, whether it worked: wrong arguments and
 * failed pictures give 2 and a message.
 */
using Cardwise.Look;
using MainGame;
using MainGame.Playing;

try
{
    if (args.Contains("--help"))
    {
        Console.WriteLine(LookOptions.Usage);
        return 0;
    }
    var options = LookOptions.Parse(args);
    if (options.All.Length > 0) return Gallery.Draw(options.All, options) ? 0 : 1;
    if (options.Lists || options.Scene.Length == 0)
    {
        foreach (var known in SceneList.All) Console.WriteLine($"{known.Name,-16} {known.About}{States(known)}");
        return 0;
    }

    var scene = SceneList.Find(options.Scene) ?? throw new FormatException($"There is no scene '{options.Scene}'; --list names all.");
    if (options.State.Length > 0 && !scene.States.Contains(options.State))
        throw new FormatException($"'{scene.Name}' has no state '{options.State}'{States(scene)}.");

    var path = options.Out.Length > 0 ? options.Out : $"{scene.Name}.png";
    // Turned before the scene starts its engine or game, so that the switches already hold while
    // it is built.
    foreach (var setting in options.Switches) Switches.Turn(setting);
    scene.TakePicture(options, path);
    Console.WriteLine(Path.GetFullPath(path));
    return 0;
}
catch (Exception problem) when (problem is FormatException or PlayException)
{
    Console.Error.WriteLine(problem.Message);
    return 2;
}

static string States(Subject scene) => scene.States.Count == 0 ? "" : $" (states: {string.Join(", ", scene.States)})";
