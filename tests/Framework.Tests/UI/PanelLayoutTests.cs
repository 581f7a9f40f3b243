/*
 * Finds the panel classes in the program's assemblies and runs one test case for each, which
 * builds the layout of the same name and gathers everything wrong with it. Problems come from the
 * checks in the test and, through Note, from warnings and errors that the host logs meanwhile.
 * They are asserted together at the end, so one run shows them all. xUnit makes a new instance for
 * each case, so every case has its own host and its own list.
 */
using System.Reflection;
using Cardwise.Host;
using Xunit;

namespace ZendaFramework.Tests;

/// <summary>
/// Builds the layout of every panel class that this project sees. Also compiled into the tests of the game, whose panels it
/// checks there.
/// </summary>
public sealed class PanelLayoutTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly List<string> problems = [];

    public PanelLayoutTests()
    {
        // Subscribed first, so that complaints made while the component classes are registered
        // count as well.
        HostLog.Written += Note;
        foreach (var part in Assemblies().SelectMany(assembly => assembly.GetTypes()).Where(type => type.IsSubclassOf(typeof(Component))))
            Layouts.Types.AddAround(part);
    }

    /// <summary>
    /// Names instead of types, since the name is also what the layout file and the class on its top
    /// node are matched by.
    /// </summary>
    public static TheoryData<string> Panels => [.. PanelClasses.Select(type => type.Name)];

    private static IEnumerable<Type> PanelClasses =>
        Assemblies().SelectMany(assembly => assembly.GetTypes()).Where(type => type.IsSubclassOf(typeof(AbstractPanel)) && !type.IsAbstract);

    public void Dispose()
    {
        AllSingletons.ReleaseAllSingletons();
        host.Dispose();
        // The event is static: without this, it would keep the instance alive and go on filling
        // its list during later cases.
        HostLog.Written -= Note;
    }

    [Theory]
    [MemberData(nameof(Panels))]
    public void Everything_that_a_panel_needs_is_in_its_layout(string panel)
    {
        // Two layouts of the same name in different folders make SingleOrDefault throw. None gives
        // null, which the next line reports.
        var file = Directory.GetFiles(PackageFolder.Combine("layouts"), $"{panel}.layout", SearchOption.AllDirectories).SingleOrDefault();
        Assert.True(File.Exists(file), $"{panel} has no layout");
        var node = new NodeTemplate(panel, File.ReadAllText(file)).Create();
        if (node.Get<AbstractPanel>()?.GetType().Name != panel) problems.Add("its class is not on the top node");

        foreach (var part in node.AllBelow<Component>(includeInactive: true))
        {
            problems.AddRange(PageBinding.Bind(part).Select(path => $"{part.GetType().Name} misses {path}"));
            // An empty start state means that none is wanted, so only a named one has to exist.
            if (part is Animator { StartState: not "" } animator && !animator.Has(animator.StartState)) problems.Add($"no state {animator.StartState}");
            // The text itself is dropped. The call is made for what it may log about the key,
            // which reaches problems through Note.
            if (part is MyText { isOnlyText: false } text) I18NMgr.S.GetFormatLanguageStr(AllLanguage.English, text.key);
        }
        problems.AddRange(node.AllBelow<Button>(includeInactive: true).SelectMany(DeadSigns));
        Assert.True(problems.Count == 0, string.Join("\n", problems));
    }

    /// <summary>A pill that hangs over its button's edge looks like a part of it, so it has to take taps, too.</summary>
    private static IEnumerable<string> DeadSigns(Button button) =>
        from sign in button.Node.AllBelow<Shape>(includeInactive: true)
        where sign.Node.Parent == button.Node && !sign.TakesTaps && (sign.StyleName.Contains("badge") || sign.StyleName.EndsWith("label"))
        where !sign.Node.WorldCorners().All(corner => button.Node.Rect.Contains(button.Node.ToLocal(corner)))
        select $"taps on {sign.Node.PathName} are lost";

    /// <summary>The program's own assemblies, the tests' left out.</summary>
    private static List<Assembly> Assemblies()
    {
        var found = new List<Assembly>();
        // Walks the references breadth first from the test assembly, which is itself kept out of
        // the result.
        var open = new Queue<Assembly>([typeof(PanelLayoutTests).Assembly]);
        while (open.TryDequeue(out var next))
        {
            if (next != typeof(PanelLayoutTests).Assembly) found.Add(next);
            foreach (var name in next.GetReferencedAssemblies())
            {
                // Assemblies that do not lie beside the program, such as those of a shared
                // runtime, are passed over without being loaded.
                if (!File.Exists(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll"))) continue;
                var referenced = Assembly.Load(name);
                // Only assemblies that refer to Host directly are followed, so Host itself is not
                // in the result, nor is anything reached only through one that lacks that
                // reference.
                if (!found.Contains(referenced) && referenced.GetReferencedAssemblies().Any(below => below.Name == "Host")) open.Enqueue(referenced);
            }
        }
        // Two assemblies can queue the same reference before it is taken out, hence Distinct.
        return [.. found.Distinct()];
    }

    private void Note(HostLogLevel level, string text)
    {
        if (level is HostLogLevel.Error or HostLogLevel.Warning) problems.Add(text);
    }
}
