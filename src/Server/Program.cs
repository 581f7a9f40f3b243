/*
 * Takes address and folder from the command line or the defaults, then serves through a
 * NetworkServer around a GameServer until Run ends; arguments that it cannot use print the help
 * and give exit code 2.
 */
using System.Globalization;
using Cardwise.Host;
using Cardwise.Server;

const string Help = """
    The game's own server, for several machines. The address also goes into the "server" section of content/settings.json.
      --address http://127.0.0.1:5080   where it listens; http://*:5080 for the whole network
      --data folder                     where it keeps what it has to remember
    """;

CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
var address = "http://127.0.0.1:5080";
var folder = PrivateFolder.Combine("NetworkServer");
// Options come in pairs: with "--data" alone, i + 1 equals args.Length, so the help is shown.
for (var i = 0; i < args.Length; i += 2)
{
    if (i + 1 < args.Length && args[i] == "--address") address = args[i + 1];
    else if (i + 1 < args.Length && args[i] == "--data") folder = Path.GetFullPath(args[i + 1]);
    else
    {
        Console.WriteLine(Help);
        return 2;
    }
}

using var server = new NetworkServer(new GameServer(folder), address);
Console.WriteLine($"Listening at {address}, state in {folder}");
await server.Run();
return 0;
