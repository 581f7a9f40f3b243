using Cardwise.Strangers;

// Plays people who mean the server no good, each against a server of his own on this machine, and tells what others noticed.
// An argument keeps the strangers whose name holds it; "--program CardwiseServer.dll" takes another build of the server.
var terms = new Terms();
if (args is ["--program", var program, .. var rest]) (terms, args) = (terms with { Program = Path.GetFullPath(program) }, rest);
var isSound = true;
foreach (var stranger in Stranger.All.Where(stranger => stranger.Name.Contains(args.FirstOrDefault() ?? "", StringComparison.OrdinalIgnoreCase)))
{
    foreach (var finding in await stranger.Play(terms))
    {
        Console.WriteLine(finding);
        isSound &= finding.IsSound;
    }
}
return isSound ? 0 : 1;
