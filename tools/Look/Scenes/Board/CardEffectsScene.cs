/*
 * Deals a small board of fixed cards, taps out a word on it and lets the effects of those cards
 * play for the picture. Plays holds one entry per state; Build turns its letters and kinds into a
 * GridData and opens the game panel with it, and Run then taps the letters one by one. Both get
 * their entry through Read, and Run relies on the GamePanel that Build has opened.
 */
using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>Each state spells a word with cards of one kind; the time counts from the last tap.</summary>
public sealed class CardEffectsScene : Scene
{
    private const int Level = 30;

    /// <summary>The letters to tap, the board, and the kinds of its cards by place.</summary>
    private static readonly Dictionary<string, (string Taps, string Letters, (int Place, CardType Kind, string Extra)[] Kinds)> Plays = new()
    {
        ["magnet"] = ("A", "ASONERDILUMPCT", [(0, CardType.Magnet, "1"), (13, CardType.Magnet, "1")]),
        ["hearts"] = ("LOVE", "LOVESTA", [(1, CardType.Heart, ""), (3, CardType.Heart, ""), (5, CardType.Heart, "")]),
        ["hearts-no-word"] = ("OVE", "LOVESTA", [(1, CardType.Heart, ""), (3, CardType.Heart, "")]),
        ["seal"] = ("OPEN", "OPENSTA", [(4, CardType.Seal, "4"), (6, CardType.Seal, "6")]),
        ["head"] = ("STARLIGHT", "STARLIGHTE", [(0, CardType.Head, "")]),
        ["magic"] = ("MAP", "MAP$STK", [(0, CardType.Sorcery, "3"), (2, CardType.Enchanted, "3")]),
        ["praise"] = ("STARLIGHT", "STARLIGHTE", []),
        ["key"] = ("K", "MAPESTK", [(6, CardType.Key, "1"), (5, CardType.Lock, "1"), (0, CardType.Key, "1"), (1, CardType.Mirror, "")]),
    };

    public override string About => "trails, sparks and living emblems of the cards; --at counts from the last tap";

    public override IReadOnlyList<string> States => [.. Plays.Keys];

    public override float Seconds => 0.2f;

    public override void Build(Node root, LookOptions options)
    {
        var (_, letters, kinds) = Read(options);
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        levels.SetCurLevel(Level);
        ResMgr.S.Init();
        UIMgr.S.OpenTopPanel<EffectPanel>();
        var deal = new GridData();
        foreach (var (i, letter) in letters.Index())
        {
            // A place without a special entry yields the default tuple, so its card gets the
            // enum's zero kind and a null extra.
            var (_, kind, extra) = Array.Find(kinds, special => special.Place == i);
            // Seven cards fill a row, 130 apart and centred on zero: place 0 lies at (-390, 0),
            // place 6 at (390, 0) and place 13 at (390, -200).
            deal.data.Add(new(1, 130 * (i % 7) - 390, -200 * (i / 7), $"{letter}", kind, extra, i, LetterRule.Fixed) { UID = levels.GetUID() });
        }
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(Level), deal);
    }

    public override void Run(HeadlessHost host, LookOptions options)
    {
        host.Run(4);
        // Whatever lesson is due would stand in the way.
        foreach (var lesson in host.Root.AllBelow<StepGuide>()) lesson.CloseSelfPanel();
        var screen = UIMgr.S.FindPanel<GamePanel>()!;
        if (options.State == "praise") screen.Run.Progress.activeProps.Add(ItemId.DoubleScore);
        foreach (var letter in Read(options).Taps)
        {
            host.Run(0.4f);
            // Only playable cards are searched and the first match wins, so each letter in Taps
            // needs a playable card when its turn comes.
            screen.Run.Board.Tap(screen.Run.Board.GetPlayable().Find(card => card.data.word == $"{letter}")!);
        }
        // The praise is sent by hand after the last tap and before base.Run, so its time counts
        // from here.
        if (options.State == "praise") new WordsOfEncouragement(ComboEffect.ComboType.Combo1, 4, null).Send();
        base.Run(host, options);
    }

    /// <summary>
    /// An empty state name means the first entry; an unknown name throws KeyNotFoundException.
    /// </summary>
    private (string Taps, string Letters, (int Place, CardType Kind, string Extra)[] Kinds) Read(LookOptions options) =>
        Plays[options.State.Length > 0 ? options.State : States[0]];
}
