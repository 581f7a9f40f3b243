using Cardwise.Desktop;
using Cardwise.Host;
using MainGame;
using ZendaFramework;

if (DesktopOptions.Parse(args) is not { } options)
{
    Console.WriteLine(DesktopOptions.Help);
    // The program has no console there.
    if (OperatingSystem.IsWindows()) LastWords.Show("Cardwise", DesktopOptions.Help);
    return 2;
}

StringsFile.Prepare();
Milestones.AreLogged = options.LogsTimes;
Milestones.Reach("program");
PrivateFolder.Path = options.DataFolder.Length > 0 ? options.DataFolder : PrivateFolder.Usual;
using var engine = new Engine();
if (!PackageFolder.Exists)
{
    engine.Fail("Cardwise cannot start, as its folder \"content\" is missing or empty. Please install the game again.");
    return LastWords.Show(options.Window.Title, engine.Failure!);
}

Settings.Prepare();
// Two games on one save would undo each other's progress. The lock is given up before the game starts itself again.
using (var folderLock = FolderLock.TryTake(PrivateFolder.Path))
{
    if (folderLock == null) engine.Fail("Cardwise is already running.");
    else if (!GameWindow.Run(engine, options.Window, AppLoader.Begin)) return 1;
}
if (engine.Failure is { } reason) return LastWords.Show(options.Window.Title, reason);
if (engine.IsRestarting) Device.StartProgramAgain();
return 0;
