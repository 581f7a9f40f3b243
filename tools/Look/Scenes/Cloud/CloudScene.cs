/*
 * Plays the game into the screens around the login, the saved copy and the choice between two
 * saves. The helpers build on each other: LogIn makes an account and waits for its reward, Claim
 * also collects it, and OpenLoggedIn then opens a panel. Choose instead changes the save on the
 * device after the copy was made, so that the two differ when the copy is offered.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class CloudScene : PlayedScene
{
    public override string About => "the login and the choice between two saves";

    protected override SavedGame Save => new(Level: 72);

    protected override IReadOnlyList<State> Table =>
    [
        new("invitation", game => game.Tap<HomePanel>("FBBtn")),
        new("login", game => game.OpenLogin()),
        new("wrong", game =>
        {
            game.OpenLogin();
            game.EnterAccount("Marina", "open sesame");
        }),
        new("reward", LogIn),
        new("saved", Claim) { Seconds = 0.7f },
        new("choice", game => Choose(game, levels => levels.SetCurLevel(74, test: true))),
        new("choice-languages", game => Choose(game, levels => (levels.lanCurLevel[AllLanguage.Spanish], levels.lanCurLevel[AllLanguage.Portuguese]) = (1204, 316))),
        new("unreadable", game =>
        {
            // LogIn has to come first, because it leaves the copy that is overwritten here; Single
            // throws unless there is exactly one file. The text "?" cannot be read as a save.
            LogIn(game);
            File.WriteAllText(Directory.GetFiles(PrivateFolder.Combine("Server/copies")).Single(), "?");
            FaceBookHelper.OfferCloudCopy();
        }),
        new("profile", game => OpenLoggedIn<ProfilePanel>(game)),
        new("feedback", game => OpenLoggedIn<FeedBackPanel>(game)),
        new("deletion", game => OpenLoggedIn<DeleteAccountPanel>(game)),
        new("avatars", _ => UIMgr.S.OpenPanel<EditProfilePanel>()),
    ];

    /// <param name="goOn">What has happened on this device since its save was copied.</param>
    private static void Choose(PlayedGame game, Action<LevelsData> goOn)
    {
        LogIn(game);
        goOn(Data<LevelsData>());
        // A change may go straight into lanCurLevel, as in choice-languages, so the data is marked
        // as changed here before the copy is offered.
        Data<LevelsData>().SetDataDirty();
        FaceBookHelper.OfferCloudCopy();
    }

    private static void LogIn(PlayedGame game)
    {
        game.OpenLogin();
        game.EnterAccount("Marina", "open sesame", isNew: true);
        game.WaitFor<RewardPanel>();
        // Meanwhile the account gets its copy.
        game.Run(1);
    }

    private static void Claim(PlayedGame game)
    {
        LogIn(game);
        game.Tap<RewardPanel>("ClaimBtn");
        // Waiting for the reward to close keeps it from covering the panel that OpenLoggedIn opens
        // next.
        game.WaitUntilClosed<RewardPanel>();
    }

    private static void OpenLoggedIn<T>(PlayedGame game) where T : AbstractPanel
    {
        Claim(game);
        UIMgr.S.OpenPanel<T>();
    }
}
