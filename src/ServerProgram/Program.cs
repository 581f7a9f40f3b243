using System.Globalization;
using System.Net.Sockets;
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

await using var server = new NetworkServer(folder, ServerSettings.Read());
try
{
    Console.WriteLine($"Listening at {await server.Start(address)}, state in {folder}");
}
catch (Exception problem) when (problem is IOException or SocketException or FormatException or InvalidOperationException or ArgumentException)
{
    Console.Error.WriteLine($"Cannot listen at {address}: {problem.GetBaseException().Message}");
    return 1;
}
await server.WaitForEnd();
return 0;
