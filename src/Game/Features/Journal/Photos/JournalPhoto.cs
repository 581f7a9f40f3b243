using System.Numerics;
using Cardwise.Host;
using Cardwise.Landscapes;
using TableDataConfig;

namespace MainGame;

/// <summary>A photo, painted from its name: the journal's land, each at another hour and from another spot.</summary>
public sealed class JournalPhoto : PictureGraphic
{
    /// <summary>By the photo's id. The big one shows the land in its own light.</summary>
    private static readonly Dictionary<string, Shot> Shots = new()
    {
        ["big_1"] = new(null, 0, 0.42),
        ["middle_1"] = new("golden", 1, 0.6),
        ["middle_2"] = new("dusk", 2, 0.38),
        ["middle_3"] = new("day", 3, 0.5),
        ["small_1"] = new("night", 4, 0.44),
        ["small_2"] = new("sunset", 5, 0.58),
        ["small_3"] = new("day", 6, 0.4),
        ["small_4"] = new("dawn", 7, 0.56),
    };

    private string photo = "";

    /// <summary>The journal's source and the photo's id: "MountFuji_small_2".</summary>
    public string Photo { get => photo; set => Change(ref photo, value); }

    protected override Picture? CreatePicture(Vector2 size)
    {
        if (photo.Split('_', 2) is not [var source, var id]) return null;
        if (TableMgr.S.tableCfg.GetDataConfig<JournalResConfig>().data.Values.FirstOrDefault(row => row.source == source) is not { } journal) return null;
        var shot = Shots.GetValueOrDefault(id, Shots["big_1"]);
        var land = LandPlans.Get(journal.id);
        var plan = land with { Time = shot.Time ?? land.Time, Seed = shot.Seed, LandmarkX = shot.LandmarkX };
        return new LandscapePicture(plan, size.X, size.Y, LandView.Band);
    }

    private sealed record Shot(string? Time, int Seed, double LandmarkX);
}
