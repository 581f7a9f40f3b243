/*
 * Runs the build steps named as arguments, in that order, or each of them for "all".
 */
using Cardwise.Art;

var steps = new Dictionary<string, Action<SourceTree>>
{
    ["fonts"] = FontBuilder.Build,
    ["sprites"] = SpriteBuilder.Build,
    ["icon"] = IconBuilder.Build,
    ["sounds"] = SoundBuilder.Build,
};

var wanted = args is ["all"] ? steps.Keys.ToArray() : args;
// Checked before the first step runs, so that one mistyped name builds nothing.
if (wanted.Length == 0 || wanted.Any(name => !steps.ContainsKey(name)))
{
    Console.Error.WriteLine($"usage: art all | {string.Join(" | ", steps.Keys)}");
    return 1;
}

var tree = SourceTree.Find();
foreach (var name in wanted)
{
    Console.WriteLine($"{name} ...");
    steps[name](tree);
}
return 0;
