using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>The daily round of the home screen: what is free, and the events.</remarks>
public sealed partial class Year
{
    private const string Account = "Robin", Password = "a year of words";

    private bool hasAccount;

    private void MakeRound()
    {
        Calendar.NoteDay(today, Level);
        Do("the way home", () => Robot.GoHome());
        Visit("Spin/Tile", TurnWheel);
        Visit("Box/RedPoint", () => Robot.GoOnUntil<RewardPanel>(), tile: "Box/Tile");
        Visit("TopTask/Root/RootClick", () => Enter<TopTaskPanel>(), isWanted: Level > 38);
        Visit("DeepDiveJourney/Tile", Dive);
        Visit("EndlessBox/Tile", OpenTreasure);
        Visit("IslandRush/Tile", JoinIslandRush, isWanted: Level >= 68);
        Visit("DaiyChallenge/Tile", PlayChallenge, isWanted: Level >= 81);
        LookAtOffers();
        Errand("the shop", VisitShop);
        if (today.DayOfWeek == DayOfWeek.Sunday) Errand("the books", ReadBooks);
        if (Level > 20 && !OutsideServices.Login.IsLoggedIn) Errand("the login", LogIn);
        Ledger.CheckDeliveries();
    }

    /// <summary>Begins and ends on a quiet home screen.</summary>
    private void Errand(string name, Action steps)
    {
        var isAtHome = true;
        Do(name, () =>
        {
            if (!isAtHome) Robot.GoHome();
            isAtHome = false;
            steps();
            Robot.GoHome();
        });
    }

    /// <summary>Taps a tile of the home screen if its sign is there.</summary>
    private void Visit(string sign, Action inside, string? tile = null, bool isWanted = true)
    {
        if (!isWanted || !game.Sees<HomePanel>(sign)) return;
        Errand(sign, () =>
        {
            if (!game.Sees<HomePanel>(sign)) return;
            Tap<HomePanel>(tile ?? sign);
            inside();
        });
    }

    private T Enter<T>() where T : AbstractPanel
    {
        var screen = Robot.GoOnUntil<T>();
        Calendar.NoteVisit(typeof(T).Name, today);
        Robot.Wait(1);
        return screen;
    }

    /// <summary>Leaves whatever lies over the part first.</summary>
    private void Tap<T>(string part) where T : AbstractPanel
    {
        Robot.Uncover<T>(part, () => game.CanTap<T>(part));
        game.Tap<T>(part);
    }

    private void TakeReward()
    {
        Robot.WaitUntil("a reward", game.IsOpen<RewardPanel>);
        Robot.GoOnUntil("the end of the reward", () => !game.IsOpen<RewardPanel>());
        Robot.Wait(1.5f);
    }

    private void WatchAd()
    {
        Robot.Wait(2);
        if (game.IsOpen<HouseCardPanel>()) Robot.WaitUntil("the ad's end", () => game.CanTap<HouseCardPanel>("Close"));
        if (game.IsOpen<HouseCardPanel>()) game.Tap<HouseCardPanel>("Close");
    }

    private void TurnWheel()
    {
        Robot.GoOnUntil("the wheel", () => game.IsOpen<SpinPanel>() || game.IsOpen<SpinTimePanel>());
        if (!game.IsOpen<SpinPanel>()) return;
        Enter<SpinPanel>();
        if (!game.Sees<SpinPanel>("SpinBtn")) TakeReward();
        if (!Chance(0.2) || !game.CanTap<SpinPanel>("SpinBtn")) return;
        game.Tap<SpinPanel>("SpinBtn");
        WatchAd();
    }

    private void Dive()
    {
        var screen = Enter<DeepDiveJourneyPanel>();
        var journey = PlayerArchitecture.S.GetSystem<DeepDiveJourneySystem>();
        Robot.Uncover<DeepDiveJourneyPanel>("the path", () => true);
        while (journey.GetCurrentNode() is { } next && (next.IsPaid ? Chance(0.3) : journey.HasEnoughPearlsForCurrentStage()))
        {
            var isLast = journey.GetStage() == journey.GetCurrentGroupNodes().Count - 1;
            var button = Sight.Find(screen.Node, isLast ? "btnGrandPrize" : $"Shell{journey.GetStage() + 1}/Btn").Single();
            for (var pulls = 0; pulls < 6 && !isLast && Math.Abs(button.Position.Y) > 400; pulls++)
            {
                game.Host.Drag(new(0, 0), new(0, -300 * Math.Sign(button.Position.Y)), 0.3f);
                Robot.Wait(1);
            }
            game.Tap(button);
            if (next.IsPaid) game.ConfirmPurchase();
            TakeReward();
            if (isLast) Robot.Wait(3);
        }
    }

    private void OpenTreasure()
    {
        var cove = Enter<EndlessBoxPanel>();
        for (var boxes = 0; boxes < 8; boxes++)
        {
            Robot.Uncover<EndlessBoxPanel>("the next box", () => !cove.moving);
            var isSold = EndlessTreasureSystem.IsSold(cove.FirstBox.config);
            if (isSold && !Chance(0.15)) return;
            game.Tap(cove.FirstBox.Node.FindBelow(isSold ? "BuyBtn" : "FreeBtn")!);
            if (isSold) game.ConfirmPurchase();
            Robot.Wait(4);
        }
    }

    /// <summary>He sits out the rest after a lost race, but not the longer one after a win.</summary>
    private void JoinIslandRush()
    {
        Robot.Wait(1);
        if (game.IsOpen<IslandRushCooldownPanel>())
        {
            Robot.GoHome();
            game.Pass(TimeSpan.FromMinutes(31));
            Tap<HomePanel>("IslandRush/Tile");
            Robot.Wait(1);
        }
        if (game.IsOpen<IslandRushStartPanel>()) game.Tap<IslandRushStartPanel>("StartBtn");
        else if (!game.IsOpen<IslandRushPanel>()) return;
        Enter<IslandRushPanel>();
    }

    private void PlayChallenge()
    {
        Enter<DailyChallengePanel>();
        Robot.Uncover<DailyChallengePanel>("the ranking", () => ((string[])["PlayBtn", "CollectBtn", "ClaimBtn"]).Any(game.CanTap<DailyChallengePanel>));
        if (game.CanTap<DailyChallengePanel>("CollectBtn"))
        {
            game.Tap<DailyChallengePanel>("CollectBtn");
            TakeReward();
        }
        if (game.CanTap<DailyChallengePanel>("ClaimBtn")) game.Tap<DailyChallengePanel>("ClaimBtn");
        Tap<DailyChallengePanel>("PlayBtn");
        Robot.WaitUntil("the challenge", () => game.IsOpen<GamePanel>() || game.IsOpen<DailyChallengeInfoPanel>());
        Robot.PlayLevel();
        Won.Add("daily challenges");
    }

    private void ReadBooks()
    {
        if (Level < 20) return;
        game.Tap<HomeWithSwitchPanel>("Bookshelf");
        var shelf = Enter<BookShelfPanel>();
        var book = shelf.Node.AllBelow<BookItem>().FirstOrDefault(book => Sight.Find(book.Node, "NewWords").Any() && Sight.FindAim(book.Node) != null);
        if (book == null) return;
        game.Tap(book.Node);
        Enter<BookInfoPanel>();
        Robot.Wait(3);
        if (game.CanTap<BookInfoPanel>("RewardBtn")) game.Tap<BookInfoPanel>("RewardBtn");
    }

    /// <summary>Weeks without play end a login. Only the first one is rewarded.</summary>
    private void LogIn()
    {
        if (OutsideServices.Login.IsLoggedIn) return;
        game.OpenLogin();
        Enter<LoginPanel>();
        // The server hashes the password in real time.
        mayKill = false;
        var claims = Ledger.Claims.Total;
        game.EnterAccount(Account, Password, isNew: !hasAccount);
        game.WaitUntil("the login", () => OutsideServices.Login.IsLoggedIn, atMost: 60);
        Robot.GoHome();
        if (Ledger.Claims.Total - claims != (hasAccount ? 0 : 1)) throw new PlayException($"The login brought {Ledger.Claims.Total - claims} rewards.");
        hasAccount = true;
    }
}
