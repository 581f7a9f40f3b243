/*
 * Runs the game server as a console program. It reads the options, then the settings, then
 * prepares the data folder and opens the server, and last listens until it is told to end. Each
 * stage uses what the earlier ones set up, and an expected failure stops the program with a
 * message. The exit code is 2 for options that it does not know, 1 for such a failure and 0 after
 * a normal end.
 */
using System.Net.Sockets;
using Cardwise.Host;
using Cardwise.Server;
using Microsoft.Data.Sqlite;
using ZendaFramework;

const string Help = """
    The game's own server, for several machines. Its address also goes into the "server" section of content/settings.json.
      --address http://127.0.0.1:5080   where it listens; other machines come through https or a tunnel
      --data folder                     where it keeps what it has to remember
      --limits off                      behind a proxy: counts no requests by sender, and takes the sender from X-Forwarded-For
    """;

var address = "http://127.0.0.1:5080";
string? folder = null;
var hasLimits = true;
// Options are pairs of name and value. A lone name at the end, such as --data without a folder,
// makes a chunk of one that fits no pattern, so it leads to the help.
foreach (var option in args.Chunk(2))
{
    if (option is ["--address", var given]) address = given;
    else if (option is ["--data", var path]) folder = Path.GetFullPath(path);
    else if (option is ["--limits", "off"]) hasLimits = false;
    else
    {
        Console.WriteLine(Help);
        return 2;
    }
}

ServerSettings settings;
try
{
    Settings.Section<AppConfig>(ProjectPathConfig.appConfigPath);
    settings = ServerSettings.Read();
    ServerAccess.Prepare();
}
catch (InvalidDataException problem)
{
    Console.Error.WriteLine(problem.Message);
    return 1;
}

NetworkServer server;
try
{
    if (folder == null) PrivateFolder.Path = PrivateFolder.Usual;
    OwnersFolder.Make(folder ??= PrivateFolder.Combine("NetworkServer"));
    server = new NetworkServer(folder, hasLimits ? settings : settings.BehindProxy());
    server.Open();
}
catch (Exception problem) when (problem is IOException or UnauthorizedAccessException or SqliteException)
{
    Console.Error.WriteLine($"Cannot keep anything in {folder}: {problem.Message}");
    return 1;
}

// Every return from here on disposes the server, also the one after a failure to listen.
await using var running = server;
try
{
    Console.WriteLine($"Listening at {await server.Start(address)} with the state in {folder}");
}
catch (Exception problem) when (problem is IOException or SocketException or FormatException or InvalidOperationException or ArgumentException)
{
    Console.Error.WriteLine($"Cannot listen at {address}: {problem.GetBaseException().Message}");
    return 1;
}
await server.WaitForEnd();
return 0;
