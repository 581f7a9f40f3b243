/*
 * Gives the cloud tests a player, an account and a second machine. Line stands between game and
 * server from before the start, so a test can lose or hold requests. The server's copy is a file
 * in its folder, which CopyLevel reads and PlayElsewhere rewrites without the game's knowledge.
 * Most tests begin with BeginWithCopy, change one side, and use LookAway to make the game compare
 * and upload.
 */
using System.Buffers;
using Cardwise.Host;
using Cardwise.Server;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A player and his account.</summary>
public abstract class CloudTest : PlayedTest
{
    protected const string Password = "open sesame";

    /// <summary>
    /// The log flags are static and outlive a test, so Dispose puts them back.
    /// </summary>
    private readonly Log.LogFlag usualFlags = Log.CurLogFlag;

    protected BadLine Line { get; } = new();

    protected static int Level => Data<LevelsData>().GetCurLevel();

    /// <summary>
    /// Single throws unless there is exactly one copy, so an account must have stored one before.
    /// </summary>
    protected static string CopyPath => Directory.GetFiles(PrivateFolder.Combine("Server/copies")).Single();

    protected static int CopyLevel => DataHelper.GetDataFromS3(File.ReadAllBytes(CopyPath))!.curLevel;

    public override void Dispose()
    {
        Log.CurLogFlag = usualFlags;
        base.Dispose();
    }

    /// <summary>Begins at level 14 with a new account that has a copy of that.</summary>
    protected void BeginWithCopy()
    {
        Begin(new(Level: 14) { BeforeStart = Line.Install });
        MakeAccount("Ana");
    }

    protected void MakeAccount(string name)
    {
        Game.OpenLogin();
        Game.EnterAccount(name, Password, isNew: true);
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
    }

    protected void LookAway()
    {
        Game.Minimise();
        Game.Step(5);
        Game.Restore();
    }

    /// <summary>Another machine takes the copy, goes on to a level, wins some coins on the way and stores what it has then.</summary>
    protected static void PlayElsewhere(int level, int coins = 0, Action<CloudCopy>? change = null)
    {
        var copy = DataHelper.GetDataFromS3(File.ReadAllBytes(CopyPath))!;
        copy.Find<LevelsData>()!.lanCurLevel[WordHelper.GetConfigLanguage()] = level;
        change?.Invoke(copy);
        // The coins are added after the change, so they come on top of whatever it did.
        copy.Find<ItemData>()!.itemMaps[ItemId.Coin] += coins;
        File.WriteAllBytes(CopyPath, MemoryZip.Pack([.. copy.result.Select(record => (record.Key, Encipher(record.Value)))]));

        // Each record is written as JSON and then enciphered, the form in which the game expects
        // it in the archive.
        static byte[] Encipher(IDataClass record)
        {
            var (text, content) = (new MemoryStream(), new ArrayBufferWriter<byte>());
            SerializeHelper.WriteJson(text, record);
            SerializeHelper.Encipher(text.ToArray(), content);
            return content.WrittenSpan.ToArray();
        }
    }

    protected static void SetLevel(int level)
    {
        Data<LevelsData>().lanCurLevel[WordHelper.GetConfigLanguage()] = level;
        // The level is written past the usual methods, so the record has to be marked, or it would
        // not be saved.
        Data<LevelsData>().SetDataDirty();
    }

    protected T Finish<T>(Task<T> task)
    {
        // Frames must go on while the task runs. Asking for Result at once would block the thread
        // that has to complete it.
        Game.WaitUntil("the task", () => task.IsCompleted);
        return task.Result;
    }

    protected static string Say(LanguageDefine key) => I18NMgr.GetCurStr(key);
}
