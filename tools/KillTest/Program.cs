using System.Globalization;
using Cardwise.KillTest;

// Kills the game at random moments of a session, 200 times or as often as the argument says, and checks the save each time.
if (args is ["play", var folder])
{
    PlayedSession.Run(folder);
    return 0;
}

var times = args is [var count] ? int.Parse(count, CultureInfo.InvariantCulture) : 200;
var (steps, faults) = KilledSessions.Run(times, Random.Shared);
foreach (var fault in faults) Console.WriteLine(fault);
Console.WriteLine($"{times} sessions killed over {steps} steps, {faults.Count} with a fault");
return faults.Count == 0 ? 0 : 1;
