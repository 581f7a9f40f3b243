using System.Globalization;
using Cardwise.KillTest;

// Kills the game at random moments of a session, 100 times or as often as the argument says, and checks the save each time:
// first that of a new player, then that of a veteran. With "power" and a number it takes the power away instead, which needs
// root and xfsprogs.
if (args is ["play", var folder])
{
    PlayedSession.Run(folder);
    return 0;
}

if (args is ["power", .. var cuts])
{
    var (steps, faults) = PowerCuts.Run(cuts is [var number] ? int.Parse(number, CultureInfo.InvariantCulture) : 10, Random.Shared);
    foreach (var fault in faults) Console.WriteLine(fault);
    Console.WriteLine($"the power was cut over {steps} steps, {faults.Count} times with a fault");
    return faults.Count == 0 ? 0 : 1;
}

var times = args is [var count] ? int.Parse(count, CultureInfo.InvariantCulture) : 100;
var isSound = true;
foreach (var isVeteran in new[] { false, true })
{
    var outcome = KilledSessions.Run(times, isVeteran, Random.Shared);
    foreach (var fault in outcome.Faults) Console.WriteLine(fault);
    Console.WriteLine($"{(isVeteran ? "veteran" : "new player")}: {times} sessions killed over {outcome.Steps} steps, {outcome.Faults.Count} with a fault");
    isSound &= outcome.Faults.Count == 0;
}
return isSound ? 0 : 1;
