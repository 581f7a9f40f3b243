using System.Globalization;
using Cardwise.Desktop;
using Cardwise.Host;
using MainGame;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (DesktopOptions.Parse(args) is not { } options)
{
    Console.WriteLine(DesktopOptions.Help);
    return 2;
}

Milestones.AreLogged = options.LogsTimes;
Milestones.Reach("program");
if (options.DataFolder.Length > 0) PrivateFolder.Path = options.DataFolder;
using var engine = new Engine();
if (!GameWindow.Run(engine, options.Window, AppLoader.Begin)) return 1;
if (engine.IsRestarting) Device.StartProgramAgain();
return 0;
