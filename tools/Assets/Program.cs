using Cardwise.Assets;
using ZendaFramework;

// check          says what would keep content from being loaded by name, and which drawings are cut off
// pack FOLDER    makes the content folder of a published program
var problems = ContentCheck.Problems();
if (args is ["check"]) problems.AddRange(PictureEdges.Problems());
foreach (var problem in problems) Console.Error.WriteLine(problem);
if (problems.Count > 0) return 1;

switch (args)
{
    case ["check"]:
        return 0;
    case ["pack", var target]:
        ContentPacker.Pack(target, DateTime.UtcNow.Ticks);
        return 0;
    default:
        Console.Error.WriteLine("Usage: assets check | assets pack FOLDER");
        return 2;
}
