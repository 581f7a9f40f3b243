using System.Globalization;
using Cardwise.Desktop;
using Cardwise.Host;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (DesktopOptions.Parse(args) is not { } options)
{
    Console.WriteLine(DesktopOptions.Help);
    return 2;
}

using var window = GameWindow.Open(options);
if (window == null) return 1;
var isRestarting = true;
while (isRestarting)
{
    using var engine = new Engine();
    FirstSight.Build(engine);
    window.Run(engine);
    isRestarting = engine.IsRestarting;
}
return 0;
