using Cardwise.Boards;

const string Help = """
    make           designs all boards, writes them into the package and says how they play
    play           lets a middling player play the boards in the package
    first          designs only the boards of the first four levels and says how they end
    dead-ends      says how many plays of the first four levels in the package get stuck
    boards FOLDER  draws the boards in the package on contact sheets
    daily          designs the boards and quests of the daily challenge and writes them into the package
    days FOLDER    draws the daily boards in the package on contact sheets
    shapes FOLDER  draws the figures in all sizes and reliefs, without letters
    """;

switch (args)
{
    case ["make"]:
        Make();
        Play();
        break;
    case ["play"]:
        Play();
        break;
    case ["first"]:
        MakeFirst();
        DeadEnds();
        break;
    case ["dead-ends"]:
        DeadEnds();
        break;
    case ["boards", var folder]:
        ContactSheet.Write(folder, WishList.Read().Select(wish => (wish, Deal: BoardFiles.Read(wish.Name)))
            .Select(b => Picture.Of(b.Deal, $"{b.wish.FirstLevel} {b.wish.Name} {b.Deal.data.Count}")));
        break;
    case ["daily"]:
        MakeDaily();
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

static void Make() => BoardFiles.Write(new Workshop(Gallery.Build(), seed: 1).MakeAll(WishList.Read()));

static void MakeFirst() => BoardFiles.Replace(new Workshop(Gallery.Build(), seed: 1).MakeOpenings(WishList.Read()).Values);

static void DeadEnds()
{
    var pools = new WordPools();
    foreach (var wish in WishList.Read().Where(OpeningDesigner.IsWished))
        Report.Print(wish, PlayTree.Of(BoardFiles.Read(wish.Name), new Anagrams(pools[wish].WellKnown())));
}

static void MakeDaily()
{
    var days = new Calendar(Gallery.Build(), seed: 1).MakeAll();
    DayFiles.Write(days);
    Report.Print(days);
}

static void Play()
{
    var pools = new WordPools();
    var boards = WishList.Read().Select(wish => (Wish: wish, Deal: BoardFiles.Read(wish.Name))).ToList();
    var trials = boards.AsParallel().AsOrdered().Select(b => Judge.Play(b.Deal, b.Wish, pools[b.Wish]));
    Report.Print([.. boards.Zip(trials, (b, trial) => (b.Wish, b.Deal.data.Count, trial))]);
}
