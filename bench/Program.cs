using Cardwise.Bench;

if (args is [HomeRun.Argument, var dataFolder, var usesCard])
{
    HomeRun.Run(dataFolder, bool.Parse(usesCard));
    return;
}

if (args is [RestRun.Argument, var restFolder, var place])
{
    RestRun.Run(restFolder, Enum.Parse<RestRun.Place>(place));
    return;
}

if (args is [LoadRun.Argument, var saveFolder])
{
    LoadRun.Run(saveFolder);
    return;
}

if (args is [EveningRun.Argument, var width, var height, var levels])
{
    EveningRun.Run(new(int.Parse(width), int.Parse(height)), int.Parse(levels));
    return;
}

// Prints one line a figure. An argument keeps the groups whose name holds it, a second one the screens.
(string Name, Func<IEnumerable<Figure>> Measure)[] groups =
[
    ("Tables", TableFigures.Measure),
    ("Board", BoardFigures.Measure),
    ("Engine", EngineFigures.Measure),
    ("Data", DataFigures.Measure),
    ("Drawing", DrawingFigures.Measure),
    ("Resources", ResourceFigures.Measure),
    ("Reports", ReportFigures.Measure),
    ("Play", PlayFigures.Measure),
    ("Screens", () => ScreenFigures.Measure(args.ElementAtOrDefault(1) ?? "")),
    ("Server", ServerFigures.Measure),
    ("Start", StartFigures.Measure),
    ("App", AppFigures.MeasureStart),
    ("Rest", AppFigures.MeasureRest),
    ("Evening", AppFigures.MeasureEvening),
    ("UI", UIFigures.Measure),
    ("Words", WordFigures.Measure),
];

var wanted = groups.Where(group => group.Name.Contains(args.FirstOrDefault() ?? "", StringComparison.OrdinalIgnoreCase)).ToArray();
if (wanted.Length == 0)
{
    Console.WriteLine($"Measures speed and memory against their bounds, in the groups whose name holds the argument: {string.Join(", ", groups.Select(group => group.Name))}.");
    Environment.ExitCode = args is ["--help"] ? 0 : 2;
    return;
}

if (wanted is [var only])
{
    foreach (var figure in only.Measure()) Console.WriteLine(figure);
    return;
}

// Each in a process of its own: none meets the game that another has left behind, and one that fails does not end the rest.
foreach (var group in wanted)
{
    if (OwnProcess.Show(group.Name)) continue;
    Console.WriteLine($"{group.Name} did not run to its end.");
    Environment.ExitCode = 1;
}
