/*
 * Runs one command and returns 0 for success, 1 for problems in the content and 2 for wrong use or
 * a refused text. `text` returns before the content is checked. Other calls go through that check
 * first, so `pack` makes nothing while a problem remains.
 */
using Cardwise.Assets;
using ZendaFramework;

const string Help = """
    check                        says what would keep content from being loaded by name, and which drawings are cut off
    pack FOLDER                  makes the content folder of a published program
    text KEY LANGUAGE=TEXT...    adds an interface text to all languages, or changes it in some
    """;

// Without at least one LANGUAGE=TEXT this does not match, and the call ends at the help if the
// content has no problems.
if (args is ["text", var key, _, ..])
{
    try
    {
        Console.WriteLine(Texts.Set(key, args[2..]));
        return 0;
    }
    catch (FormatException problem)
    {
        Console.Error.WriteLine(problem.Message);
        return 2;
    }
}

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
        Console.Error.WriteLine(Help);
        return 2;
}
