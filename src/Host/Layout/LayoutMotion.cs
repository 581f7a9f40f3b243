/*
 * Turns the motion statements of a layout into data on a node's components: clips for an Animator,
 * one script for a Timeline, animations and skins for a Rig. IsStatement picks the lines that
 * belong here and Add stores each one; all but skins pass through ReadClip, which makes a track or
 * call marks from each child line. Tracks are resolved against the live node, so its children must
 * exist and positions must be set before Add runs. Text that cannot be read throws the line's
 * Problem.
 */
using System.Globalization;

namespace Cardwise.Host;

/// <summary>Reads the clips of a layout and gives them to the component that plays them.</summary>
internal static class LayoutMotion
{
    /// <summary>
    /// The reader gives the kind "node" to a line with a colon and no kind, so "clip:" remains an
    /// ordinary node called clip.
    /// </summary>
    public static bool IsStatement(LayoutElement element) => element.Name is "clip" or "script" or "animation" or "skin" && element.Kind != "node";

    public static void Add(Node node, LayoutElement element)
    {
        switch (element.Name)
        {
            case "clip":
                var animator = node.GetOrAdd<Animator>();
                // Clips add up over several lines, whereas a later script replaces the one before.
                animator.States = [.. animator.States, ReadClip(node, element)];
                if (element.Value("starts") != null) animator.StartState = element.Kind;
                break;
            case "script":
                var timeline = node.GetOrAdd<Timeline>();
                timeline.Script = ReadClip(node, element);
                timeline.PlaysOnEnable = element.Value("starts") != null;
                break;
            case "animation":
                var rig = node.GetOrAdd<Rig>();
                rig.Animations = [.. rig.Animations, ReadClip(node, element)];
                break;
            case "skin":
                var wearer = node.GetOrAdd<Rig>();
                var skins = element.Values.Select(value => new RigSkin(value.Key, value.Text.Split(',')));
                wearer.Skins = [.. wearer.Skins, .. skins];
                break;
        }
    }

    private static Clip ReadClip(Node node, LayoutElement element)
    {
        var tracks = new List<ClipTrack>();
        var marks = new List<ClipMark>();
        foreach (var line in element.Children)
        {
            if (line.Name == "call") marks.AddRange(Marks(line));
            else tracks.Add(ReadTrack(node, line));
        }
        // Takes the last key as written, not the largest time, so keys belong in ascending order.
        // Tracks ending at 0.5 and 0.8 with a call at 1 give 1; a clip without lines gives 0.
        var end = tracks.Select(track => track.Keys[^1].Time).Concat(marks.Select(mark => mark.Time)).DefaultIfEmpty(0).Max();
        var length = element.Value("length") is { } given ? Number(element, given) : end;
        return new Clip(element.Kind, length) { Loops = element.Value("loops") != null, Tracks = tracks, Marks = marks };
    }

    private static IEnumerable<ClipMark> Marks(LayoutElement line) =>
        new[] { line.Kind }.Concat(line.Values.Select(value => value.Key)).Select(text =>
        {
            var parts = text.Split(':');
            return parts.Length == 2 ? new ClipMark(Number(line, parts[0]), parts[1]) : throw line.Problem("a call reads: call 0.4:Method");
        });

    private static ClipTrack ReadTrack(Node node, LayoutElement line)
    {
        var path = line.Name == "." ? "" : line.Name;
        var target = path == "" ? node : node.Find(path) ?? throw line.Problem($"there is no '{path}' to move");
        if (!Enum.TryParse<ClipProperty>(line.Kind.Replace("-", ""), ignoreCase: true, out var property))
            throw line.Problem($"'{line.Kind}' is no property that a clip can change");
        var keys = line.Values.Select(value => ReadKey(line, value.Key, target, property)).ToList();
        if (keys.Count == 0) throw line.Problem("a track needs keys such as 0.2:1/out-back");
        return new ClipTrack(path, property, keys);
    }

    private static ClipKey ReadKey(LayoutElement line, string text, Node target, ClipProperty property)
    {
        var colon = text.IndexOf(':');
        if (colon < 0) throw line.Problem($"'{text}' is no key such as 0.2:1/out-back");
        var slash = text.IndexOf('/');
        var value = Number(line, slash < 0 ? text[(colon + 1)..] : text[(colon + 1)..slash]);
        var easeName = slash < 0 ? nameof(Ease.OutQuad) : text[(slash + 1)..].Replace("-", "");
        if (!Enum.TryParse<Ease>(easeName, ignoreCase: true, out var ease)) throw line.Problem($"there is no ease '{easeName}'");
        // Positions are offsets from where the node stands now. Files measure y downwards and turn
        // the other way: at Y 50, the key 0.2:10 becomes 40.
        value = property switch
        {
            ClipProperty.X => target.AnchoredPosition.X + value,
            ClipProperty.Y => target.AnchoredPosition.Y - value,
            ClipProperty.Rotation => -value,
            _ => value,
        };
        return new ClipKey(Number(line, text[..colon]), value, ease);
    }

    /// <summary>
    /// The invariant culture keeps "0.4" readable whatever the machine's decimal sign.
    /// </summary>
    private static float Number(LayoutElement line, string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw line.Problem($"'{text}' is not a number");
}
