/*
 * Applies a clip's tracks to the nodes they change. Bind resolves each track's path once, when
 * ClipPlayer begins a clip, and Show then writes the track's value for the given time at every
 * step. The values are absolute, so what is shown depends on the time and not on the steps before.
 * Where two tracks set the same property of one node, the later one in the clip wins.
 */
namespace Cardwise.Host;

/// <summary>A track together with the node it changes.</summary>
internal readonly struct ClipTarget(ClipTrack track, Node node)
{
    /// <summary>
    /// Looked up once at binding: a group or graphic added later goes unnoticed until the clip
    /// begins again.
    /// </summary>
    private readonly Group? group = node.Get<Group>();
    private readonly Graphic? graphic = node.Get<Graphic>();

    /// <summary>Only the tracks whose node exists; the others are named in the log.</summary>
    public static ClipTarget[] Bind(Clip clip, Node player)
    {
        var targets = new List<ClipTarget>(clip.Tracks.Count);
        foreach (var track in clip.Tracks)
        {
            // ClipTrack.At reads the first key, so a track without keys would throw there.
            if (track.Keys.Count == 0) continue;
            if ((track.Path == "" ? player : player.Find(track.Path)) is { } node) targets.Add(new(track, node));
            else HostLog.Warning($"{player.PathName}: the animation '{clip.Name}' moves a missing node '{track.Path}'.");
        }
        return [.. targets];
    }

    public void Show(float time)
    {
        var value = track.At(time);
        switch (track.Property)
        {
            case ClipProperty.X: node.AnchoredPosition = node.AnchoredPosition with { X = value }; break;
            case ClipProperty.Y: node.AnchoredPosition = node.AnchoredPosition with { Y = value }; break;
            case ClipProperty.Scale: node.Scale = new(value); break;
            case ClipProperty.ScaleX: node.Scale = node.Scale with { X = value }; break;
            case ClipProperty.ScaleY: node.Scale = node.Scale with { Y = value }; break;
            case ClipProperty.Rotation: node.Rotation = value; break;
            case ClipProperty.Width: node.Width = value; break;
            case ClipProperty.Height: node.Height = value; break;
            case ClipProperty.Active: node.Active = value >= 0.5f; break;
            // Without a group this case does not match, and the alpha goes to the tint's A in
            // ShowColor.
            case ClipProperty.Alpha when group != null: group.Alpha = value; break;
            default: ShowColor(value); break;
        }
    }

    private void ShowColor(float value)
    {
        if (graphic == null) return;
        graphic.Tint = track.Property switch
        {
            ClipProperty.Red => graphic.Tint with { R = value },
            ClipProperty.Green => graphic.Tint with { G = value },
            ClipProperty.Blue => graphic.Tint with { B = value },
            _ => graphic.Tint with { A = value },
        };
    }
}
