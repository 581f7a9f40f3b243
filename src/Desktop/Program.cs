using System.Globalization;
using Cardwise.Desktop;
using Cardwise.Host;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (DesktopOptions.Parse(args) is not { } options)
{
    Console.WriteLine(DesktopOptions.Help);
    return 2;
}

using var engine = new Engine();
using (var window = GameWindow.Open(options))
{
    if (window == null) return 1;
    FirstSight.Build(engine);
    window.Run(engine);
}
if (engine.IsRestarting) Device.StartProgramAgain();
return 0;
