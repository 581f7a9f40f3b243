/*
 * Runs one command from the words on the command line: designing boards, judging how they play or
 * drawing them. The switch picks the work, and the local functions under it hold the longer
 * chains: level boards go one by one to BoardFiles.Replace, the days of the daily challenge
 * together to DayFiles.Write. Plain "make" joins three steps whose order counts: it designs, then
 * refreshes over what was just written, and only then reports on the play.
 */
using Cardwise.Boards;

const string Help = """
    make                      designs all boards, writes them into the package and says how they play
    make LANGUAGE FIRST LAST  does so for some levels of EN, ES or PT: these boards come out as when all are made
    make BOARD...             does so for the boards of these names
    refresh                   makes some boards again that have a word of too many others
    play                      lets a beginner, a casual and a good player play all levels with the boards in the package
    play STEP                 lets them play only every so manieth level, which is quicker
    play LANGUAGE FIRST LAST  says how each of some levels plays
    first                     designs only the boards of levels 2 to 4 and says how they end
    dead-ends                 says how many players of the first four levels in the package come to letters without an everyday word
    boards FOLDER LANGUAGE    draws the boards of EN, ES or PT in the package on contact sheets
    daily                     designs the boards and quests of the daily challenge and writes them into the package
    first-tries               says where a good player's first game stands in the daily rankings in the package
    days FOLDER               draws the daily boards in the package on contact sheets
    shapes FOLDER             draws the figures in all sizes and reliefs, without letters
    """;

// Patterns are tried from the top and heed case: "make EN 2 9" asks for levels 2 to 9, while "make
// en 2 9" and "make EN 2" fall through to the case for board names.
switch (args)
{
    case ["make"]:
        Make(_ => true);
        Refresh();
        Report.PrintPlay(new WordPools(), step: 1);
        break;
    case ["make", ("EN" or "ES" or "PT") and var language, var first, var last]:
        // Both ends belong to the range. The numbers are parsed only once a wish of the right
        // language is tested, and text that is no number throws there.
        Make(wish => wish.Language == language && wish.FirstLevel >= int.Parse(first) && wish.FirstLevel <= int.Parse(last));
        break;
    case ["make", .. var names]:
        Make(wish => names.Contains(wish.Name));
        break;
    case ["refresh"]:
        Refresh();
        break;
    case ["play"]:
        Report.PrintPlay(new WordPools(), step: 1);
        break;
    case ["play", var step]:
        Report.PrintPlay(new WordPools(), int.Parse(step));
        break;
    case ["play", var language, var first, var last]:
        Report.PrintPlay(new WordPools(), language, int.Parse(first), int.Parse(last));
        break;
    case ["first"]:
        MakeFirst();
        DeadEnds();
        break;
    case ["dead-ends"]:
        DeadEnds();
        break;
    case ["boards", var folder, var language]:
        // A language without layouts gives no pictures: the folder is still created, but no page
        // is written.
        ContactSheet.Write(folder, WishList.Read().Where(layout => layout.Language == language).SelectMany(layout => layout.Deals).OrderBy(wish => wish.FirstLevel)
            .Select(wish => (wish, Deal: BoardFiles.Read(wish.Name)))
            .Select(b => Picture.Of(b.Deal, $"{b.wish.FirstLevel} {b.wish.Name} {b.Deal.data.Count}")));
        break;
    case ["daily"]:
        MakeDaily();
        break;
    case ["first-tries"]:
        Report.Print(FirstTries.Play(new WordPool("EN")));
        break;
    case ["days", var folder]:
        ContactSheet.Write(folder, DayFiles.ReadBoards().Select(deal => Picture.Of(deal, $"{deal.name} {deal.data.Count}")));
        break;
    case ["shapes", var folder]:
        ContactSheet.Write(folder, Gallery.Build().Select(Picture.Of));
        break;
    default:
        Console.WriteLine(Help);
        break;
}

static void Make(Predicate<Wish> isAsked, IReadOnlySet<string>? wornWords = null)
{
    // The workshop gets the whole wish list with the predicate beside it, not a shortened list,
    // and a fixed seed, because boards made for some levels must come out as in a full run.
    foreach (var (wish, board) in new Workshop(Gallery.Build(), new WordPools(wornWords), seed: 1).Make(WishList.Read(), isAsked))
        BoardFiles.Replace(wish, board);
}

static void Refresh()
{
    // Found once, before any board is replaced, so that the names to make again and the words
    // given to the pools come from the same state.
    var worn = WornWords.Find(WishList.Read());
    Make(wish => worn.Boards.Contains(wish.Name), worn.Words);
}

static void MakeFirst()
{
    foreach (var (wish, board) in new Workshop(Gallery.Build(), new WordPools(), seed: 1).MakeOpenings(FirstDeals()))
        BoardFiles.Replace(wish, board);
}

// Takes the opening deal of each layout, so a layout without deals would throw here.
static List<Wish> FirstDeals() => WishList.Read().ConvertAll(layout => layout.Deals[0]);

static void DeadEnds()
{
    var pools = new WordPools();
    // One set of pools serves all wishes of the loop; deals that the opening designer does not
    // count as its own are passed over.
    foreach (var wish in FirstDeals().Where(OpeningDesigner.IsWished))
        Report.Print(wish, Prospects.OfAll(pools[wish]));
}

static void MakeDaily()
{
    var days = new Calendar(Gallery.Build(), seed: 1).MakeAll();
    DayFiles.Write(days);
    Report.Print(days);
}
