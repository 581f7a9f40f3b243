using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The chain of islands and the racers on it.</summary>
public sealed class RushChart : MyBehaviour
{
    private const int Treasure = IslandRushStatusInfo.TreasureIsland;

    /// <summary>From one racer's jump to the next one's.</summary>
    private const float Stagger = 0.1f;

    private readonly Dictionary<int, IRAvatarItem> bots = [];

    [Bound] private readonly Node islandContent = null!, avatarItem = null!;
    [Bound("GradPrizeIslandPos/Pool/Label")] private readonly MyText txtGrandPrize = null!;

    private IRAvatarItem player = null!;

    [field: Bound("PlayerContent")] public Node Racers { get; } = null!;

    [field: Bound("GradPrizeIslandPos")] public Node Prize { get; } = null!;

    /// <summary>From the start to the treasure.</summary>
    public IReadOnlyList<IRIslandItem> Islands { get; private set; } = [];

    private IslandRushSystem Race => this.GetSystem<IslandRushSystem>();

    /// <param name="onPlay">The player has gone from an island's bubble into a level.</param>
    public void Init(string prizeText, Action onPlay)
    {
        PageBinding.Bind(this);
        txtGrandPrize.Value = prizeText;
        Islands = [.. islandContent.AllBelow<IRIslandItem>(includeInactive: true)];
        foreach (var (index, island) in Islands.Index()) island.Init(index, onClosePanel: onPlay);
        player = CreateAvatar();
        player.SetupAsUserAvatar(Race.GetUserAvatarInfo());
    }

    public void Show(IslandRushStatusInfo info)
    {
        ShowAfter(info);
        PlaceField(info.FieldIsland, Race.GetDisplayBots(includeEliminating: false));
    }

    /// <summary>Everybody is still on that island, also those who are about to leave.</summary>
    public void ShowBefore(int island)
    {
        ShowIslands(firstAfloat: island);
        PlacePlayer(island);
        PlaceField(island, Race.GetDisplayBots(includeEliminating: true));
    }

    /// <summary>Islands and player as they are now, whatever has become of their animations. The field stays where it has landed.</summary>
    public void ShowAfter(IslandRushStatusInfo info)
    {
        ShowIslands(firstAfloat: info.PlayerIsland ?? info.currentProgress + 1);
        PlacePlayer(info.PlayerIsland);
    }

    public void JumpPlayer(int island) => player.AnimateJumpToPosition(Islands[island].GetPosTransform().Position, 0, () =>
    {
        Islands[island].Welcome();
        if (island == Treasure) Prize.Get<Animator>()!.Play("Found");
    });

    public void JumpField(int island)
    {
        var followers = Find(Race.GetActiveBots());
        var places = Islands[island].GetStandingPlaces(followers.Count);
        Islands[island].ShowsNumber = false;
        foreach (var (i, bot) in followers.Index()) bot.AnimateJumpToPosition(places[i], i * Stagger);
    }

    /// <summary>Those who are out jump into the sea, and the island sinks. The two ends of the chain never do.</summary>
    public void Abandon(int island, bool withPlayer, float sinkDelay)
    {
        var leaving = Find(Race.GetEliminatingBots());
        if (withPlayer) leaving.Add(player);
        // They take the places in turn, so that no two splashes hide each other.
        var sea = Islands[island].GetJumpToSeaPositions();
        var first = Random.Shared.Next(sea.Count);
        foreach (var (i, racer) in leaving.Index()) racer.AnimateHighJumpToSea(sea[(first + i) % sea.Count], i * Stagger);
        if (CanSink(island)) Islands[island].AnimateSink(sinkDelay);
    }

    public void Stop()
    {
        foreach (var island in Islands) island.StopAllAnimations();
        foreach (var racer in Racers.AllBelow<IRAvatarItem>()) racer.StopAllAnimations();
    }

    private static bool CanSink(int island) => island is > 0 and < Treasure;

    private void ShowIslands(int firstAfloat)
    {
        foreach (var (index, island) in Islands.Index())
        {
            if (index < firstAfloat && CanSink(index)) island.SetSunkenState();
            else island.ResetToNormalState();
            island.ShowsNumber = index > firstAfloat && index < Treasure;
        }
    }

    private void PlacePlayer(int? island)
    {
        if (island is not { } index)
        {
            player.Node.Active = false;
            return;
        }
        player.ResetToNormalState();
        player.StandAt(Islands[index].GetPosTransform().Position);
    }

    private void PlaceField(int island, List<IslandRushBotData> field)
    {
        foreach (var bot in bots.Values) bot.Node.Destroy();
        bots.Clear();
        foreach (var (data, place) in field.Zip(Islands[island].GetStandingPlaces(field.Count)))
        {
            var bot = bots[data.botId] = CreateAvatar();
            bot.SetupAsBotAvatar(data);
            bot.StandAt(place);
        }
    }

    private IRAvatarItem CreateAvatar()
    {
        var node = avatarItem.Copy(Racers);
        node.Active = true;
        return node.Get<IRAvatarItem>()!;
    }

    /// <summary>Not every bot has room on the map.</summary>
    private List<IRAvatarItem> Find(List<IslandRushBotData> field) => [.. field.Select(bot => bots.GetValueOrDefault(bot.botId)).OfType<IRAvatarItem>()];
}
