/*
 * Turns a tree of layout elements into nodes by recursion: BuildNode fills in parameters, Make
 * gives the node its place and component or unfolds a template, AddBody adds the children, and
 * leftover values become properties of components. References and motion wait in a list that Build
 * runs once the whole tree stands. Most mistakes in a line are logged and leave a placeholder, so
 * its siblings still get built. The lists are never cleared, so a builder serves for one Build.
 */
using System.Numerics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Cardwise.Host;

/// <summary>Builds one node tree from the lines of a layout.</summary>
internal sealed partial class LayoutBuilder(LayoutLibrary library)
{
    /// <summary>What a file measures its top node against.</summary>
    private static readonly Vector2 Reference = new(1080, 1920);

    /// <summary>What can only be done once all nodes stand: paths to others, and motion that counts from where nodes are.</summary>
    private readonly List<Action> references = [];
    /// <summary>
    /// From the top node of a template to the child marked with slot, which takes the children that
    /// the template's user writes. Without an entry they go into the node itself.
    /// </summary>
    private readonly Dictionary<Node, Node> slots = [];
    /// <summary>
    /// The size that placement worked out for each node, against which its children are then
    /// measured.
    /// </summary>
    private readonly Dictionary<Node, Vector2> drawnSizes = [];

    public Node Build(LayoutElement element)
    {
        // No root yet, so the first node built becomes the root for paths. There are no parameters
        // either, so a $name in the top line is an error.
        var scope = new Scope(null, []);
        // Stands in as a parent of the reference size while the top node is placed; it is taken
        // away only after references and motion are done.
        var holder = new Node("holder");
        drawnSizes[holder] = Reference;
        var node = BuildNode(element, scope, holder) ?? Placeholder(element.Name);
        foreach (var resolve in references) Guard(resolve);
        node.SetParent(null, keepPlace: false);
        return node;
    }

    /// <summary>Stands where a screen or a piece of it could not be made.</summary>
    public static Node Placeholder(string name)
    {
        var node = new Node(name);
        node.Add<MissingPiece>();
        return node;
    }

    /// <summary>
    /// A faulty child is caught in its own call and costs only itself, while a faulty component or
    /// property costs the node that holds it.
    /// </summary>
    private Node? BuildNode(LayoutElement element, Scope scope, Node parent)
    {
        try
        {
            var values = element.Values.Select(value => value with { Text = scope.Fill(value.Text, element) }).ToList();
            if (element.Kind == "same") return Amend(element, values, scope, parent);
            var node = new Node(scope.Fill(element.Name, element));
            var inner = new Scope(scope.Root ?? node, scope.Parameters);
            node.SetParent(parent, keepPlace: false);
            var unclaimed = Make(node, element.Kind, values, element, parent);
            AddBody(element, inner, node, slots.GetValueOrDefault(node, node));
            // Comes after the body, because a value may belong to a component that a "with" line
            // has only just added.
            foreach (var value in unclaimed) SetProperty(node, value, inner, element);
            return node;
        }
        catch (Exception problem) when (problem is LayoutException or FormatException)
        {
            // A LayoutException already names its file and line; a FormatException gets them from
            // the element here.
            HostLog.Error(problem is LayoutException ? problem.Message : element.Problem(problem.Message).Message);
            var mark = Placeholder(element.Name);
            mark.SetParent(parent, keepPlace: false);
            return mark;
        }
    }

    /// <summary>
    /// Lets the remaining references run when one fails with a LayoutException; other exceptions
    /// pass through.
    /// </summary>
    private static void Guard(Action resolve)
    {
        try
        {
            resolve();
        }
        catch (LayoutException problem)
        {
            HostLog.Error(problem.Message);
        }
    }

    /// <summary>Gives an existing node of a template other values and further children.</summary>
    private Node Amend(LayoutElement element, List<LayoutValue> values, Scope scope, Node parent)
    {
        var node = parent.Find(element.Name) ?? throw element.Problem($"there is no '{element.Name}' to amend");
        // Without one of these keys the node keeps its place and its recorded size.
        if (values.Any(value => value.Key is "at" or "size" or "fill")) Place(node, values, parent);
        foreach (var value in values)
            if (!LayoutPlacement.IsPlacement(value.Key)) SetProperty(node, value, scope, element);
        // A bare "off" has the text "on" and puts the node to sleep; "off" with another text wakes
        // it.
        if (values.Any(value => value is { Key: "off" })) node.Active = values.Find(value => value.Key == "off")!.Text != "on";
        AddBody(element, scope, node, node);
        return node;
    }

    /// <summary>Makes the node what its kind says and returns the values that are properties of its components.</summary>
    private List<LayoutValue> Make(Node node, string kind, List<LayoutValue> values, LayoutElement element, Node parent)
    {
        // A template wins over a component of the same name. Its base may be a template too, so
        // the chain has to end in "node" or a component.
        if (library.Template(kind) is { } template) return MakeFromTemplate(node, template, values, parent);
        Place(node, values, parent);
        if (kind != "node") node.Add(library.Types.Create(kind) ?? throw element.Problem($"'{kind}' is neither a template nor a component"));
        return values.FindAll(value => !LayoutPlacement.IsPlacement(value.Key));
    }

    private List<LayoutValue> MakeFromTemplate(Node node, LayoutTemplate template, List<LayoutValue> values, Node parent)
    {
        var parameters = template.Parameters.ToDictionary(parameter => parameter.Key, parameter => parameter.Text);
        var others = new List<LayoutValue>();
        foreach (var value in values)
        {
            // A key that is a parameter stays in this template; the rest goes on to its base. With
            // a parameter "label", the value label=Buy replaces the default, while size=...
            // travels on.
            if (parameters.ContainsKey(value.Key)) parameters[value.Key] = value.Text;
            else others.Add(value);
        }

        // Makes the template's node the root, so paths inside it do not depend on where it is
        // used.
        var scope = new Scope(node, parameters);
        // The user's values win over the template's own of the same key. Only the template's texts
        // are filled here, since the others were filled where they were written.
        var merged = template.BaseValues
            .Where(own => others.TrueForAll(other => other.Key != own.Key))
            .Select(own => own with { Text = scope.Fill(own.Text, template.Element) })
            .Concat(others).ToList();
        // The base comes first with its body, so that its slot is known when this template's
        // children are added.
        var unclaimed = Make(node, scope.Fill(template.BaseKind, template.Element), merged, template.Element, parent);
        AddBody(template.Element, scope, node, slots.GetValueOrDefault(node, node));
        return unclaimed;
    }

    private void Place(Node node, List<LayoutValue> values, Node parent) =>
        drawnSizes[node] = LayoutPlacement.Apply(node, key => values.Find(value => value.Key == key)?.Text, drawnSizes.GetValueOrDefault(parent, Reference));

    private void AddBody(LayoutElement element, Scope scope, Node node, Node childParent)
    {
        foreach (var child in element.Children)
        {
            // An amendment searches from the node itself, not from the slot, so it reaches all of
            // the template's nodes. A slot at any depth counts for the template's top node, and
            // the last one marked wins.
            if (child.Name == "with" && child.Kind != "node") AddComponent(child, scope, node);
            else if (LayoutMotion.IsStatement(child)) references.Add(() => LayoutMotion.Add(node, child));
            else if (child.Kind == "same") BuildNode(child, scope, node);
            else if (BuildNode(child, scope, childParent) is { } made && child.Value("slot") != null) slots[scope.Root ?? node] = made;
        }
    }

    private void AddComponent(LayoutElement line, Scope scope, Node node)
    {
        var component = library.Types.Create(scope.Fill(line.Kind, line)) ?? throw line.Problem($"there is no component '{line.Kind}'");
        node.Add(component);
        foreach (var value in line.Values)
        {
            var member = LayoutProperties.Find(component, value.Key) ?? throw line.Problem($"{line.Kind} has no '{value.Key}'");
            SetMember(component, member, scope.Fill(value.Text, line), scope, line);
        }
    }

    /// <summary>
    /// The first component with such a member takes the value; later ones are not touched.
    /// </summary>
    private void SetProperty(Node node, LayoutValue value, Scope scope, LayoutElement element)
    {
        foreach (var component in node.Components)
        {
            if (LayoutProperties.Find(component, value.Key) is not { } member) continue;
            SetMember(component, member, value.Text, scope, element);
            return;
        }
        throw element.Problem($"nothing on '{node.Name}' has a '{value.Key}'");
    }

    private void SetMember(Component component, MemberInfo member, string text, Scope scope, LayoutElement element)
    {
        var type = LayoutProperties.TypeOf(member);
        // These types name something in the tree that may not be built yet, so they wait. Generic
        // interfaces are read as values at once.
        if (type == typeof(Node) || type.IsSubclassOf(typeof(Component)) || type is { IsInterface: true, IsGenericType: false })
        {
            references.Add(() => SetReference(component, member, type, text, scope, element));
            return;
        }
        try
        {
            LayoutProperties.Set(component, member, library.Values.Read(type, text));
        }
        catch (Exception problem) when (problem is FormatException or ArgumentException or TargetInvocationException or OverflowException)
        {
            // What a setter throws arrives wrapped in a TargetInvocationException, so the inner
            // message is the useful one.
            throw element.Problem($"'{text}' does not fit {component.GetType().Name}.{member.Name}: {(problem.InnerException ?? problem).Message}");
        }
    }

    /// <summary>References are paths from the screen's or the template's own top node; "." is that node itself.</summary>
    private static void SetReference(Component component, MemberInfo member, Type type, string path, Scope scope, LayoutElement element)
    {
        var target = path == "." ? scope.Root : scope.Root?.Find(path);
        object? value = target;
        if (type != typeof(Node)) value = target?.Components.FirstOrDefault(type.IsInstanceOfType);
        // A path that leads nowhere is logged and leaves the member as it was.
        if (value == null) HostLog.Error(element.Problem($"'{path}' leads to no {type.Name}").Message);
        else LayoutProperties.Set(component, member, value);
    }

    /// <summary>Where names of parameters and paths of references count.</summary>
    private sealed partial record Scope(Node? Root, Dictionary<string, string> Parameters)
    {
        public string Fill(string text, LayoutElement element) => !text.Contains('$') ? text : Parameter().Replace(text, match =>
            Parameters.TryGetValue(match.Groups[1].Value, out var value) ? value : throw element.Problem($"there is no parameter '{match.Value}'"));

        /// <summary>
        /// Hyphens belong to the name: "$size-x" asks for "size-x", while "${size}-x" puts "-x"
        /// after the value of "size". A "$" before a digit or capital is left as text.
        /// </summary>
        [GeneratedRegex(@"\$\{?([a-z][a-z0-9-]*)\}?")]
        private static partial Regex Parameter();
    }
}
