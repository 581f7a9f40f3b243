using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Lies above every screen and shows what others ask for by events: flights, banners and bursts. Nobody waits for it; where a
/// flight's end matters, an event or a callback tells of it.
/// </summary>
[UIInfoConfig(nameof(EffectPanel), isPermanent: true)]
public sealed partial class EffectPanel : AbstractPanel
{
    [Bound] private readonly Node flyRoot = null!;
    [Bound] private readonly Node templates = null!;

    /// <summary>Everything that flies hangs here.</summary>
    public Node FlyRoot => flyRoot;

    protected override void AddEvent()
    {
        base.AddEvent();
        On(EventID.ItemFly, args => ItemFly(ListHelper.TryGet(args, 0, 0), ListHelper.TryGet(args, 1, 0), Place(args, 2)));
        On(EventID.RewardFly, args => RewardFly(ListHelper.TryGet<List<(int, int)>>(args, 0, []), Place(args, 1)));
        On(EventID.NumFly, args => NumFly(Place(args, 0), ListHelper.TryGet(args, 1, "")));
        On(EventID.CardKeyFly, args => KeyFly(ListHelper.TryGet(args, 0, 1), Place(args, 1), Place(args, 2), Callback(args, 3)));
        On(EventID.WordsOfEncouragement, args => Encourage(ListHelper.TryGet(args, 0, ComboType.Combo1), ListHelper.TryGet(args, 1, 0), ListHelper.TryGet(args, 2, "")));
        On(EventID.BonusGoalComplete, args => BonusGoalFly(Place(args, 0)));
        On(EventID.BonusStarFly, args => BonusStarFly(Place(args, 0)));
        On(EventID.PlayTrailAsync, args => TrailFly(Place(args, 0), Place(args, 1), Callback(args, 2)));
        On(EventID.ShowBestFly, _ => MagicWand());
        On(EventID.RhombusFly, args => ItemRow(ListHelper.TryGet<List<(int, int)>>(args, 1, [])));
        On(EventID.CameraFly, args => CameraFly(ListHelper.TryGet(args, 0, 0)));
        On(EventID.ScoutGiftAnim, args => StreakGift(ListHelper.TryGet(args, 0, 0), Place(args, 1), Callback(args, 2)));
        On(EventID.WordFly, args => WordFly(ListHelper.TryGet(args, 0, 0), Place(args, 1)));
    }

    private static Vector2 Place(object?[] args, int index) => args.ElementAtOrDefault(index) switch
    {
        Vector2 place => place,
        Vector3 place => new(place.X, place.Y),
        _ => Vector2.Zero,
    };

    private static Action? Callback(object?[] args, int index) => ListHelper.TryGet<Action?>(args, index, null);

    private void On(EventID id, Func<object?[], Task> flight) => RegisterEvent(id, (_, args) => flight(args).Forget());

    /// <summary>A copy of a template, in the middle of the screen or at a place of it.</summary>
    private Node Take(string template, Vector2? position = null)
    {
        var node = templates.Find(template)!.Copy(flyRoot);
        node.LocalPosition = Vector2.Zero;
        if (position is { } place) node.Position = place;
        return node;
    }
}
