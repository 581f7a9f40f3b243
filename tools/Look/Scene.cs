using System.Collections.Concurrent;
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>A picture that is put together in an empty engine.</summary>
public abstract class Scene : Subject
{
    /// <summary>Lines that the shown code writes to the error log on purpose.</summary>
    protected virtual IReadOnlyList<string> ExpectedErrors => [];

    public sealed override void TakePicture(LookOptions options, string path)
    {
        var errors = new ConcurrentQueue<string>();
        HostLog.Written += (level, text) =>
        {
            if (level == HostLogLevel.Error && !ExpectedErrors.Contains(text)) errors.Enqueue(text);
            else if (level == HostLogLevel.Warning) Console.Error.WriteLine(text);
        };
        using var host = new HeadlessHost();
        host.Engine.Resize(new(options.Size.Width, options.Size.Height));
        GameParts.Install();
        // A new player's record chooses a language itself, so it comes first.
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        I18NMgr.S.ChangeLanguage(options.Language);
        ShownLanguage.Keep(options.Language);
        if (options.Language is AllLanguage.Spanish or AllLanguage.Portuguese) levels.InitConfigLanguage();
        Build(host.Root, options);
        Run(host, options);
        Snapshot.Save(host.Root, path, host.Engine.Scaler.PixelsPerUnit);
        if (!errors.IsEmpty) throw new PlayException(string.Join('\n', errors.Distinct()));
        if (options.ReadsTexts) Legibility.Check(host.Root);
    }

    public abstract void Build(Node root, LookOptions options);

    /// <summary>Lets the time pass. Scenes that a player has to bring about play here.</summary>
    public virtual void Run(HeadlessHost host, LookOptions options) => host.Run(options.Seconds ?? Seconds);

    /// <summary>A land for popups to stand over.</summary>
    protected static void AddLand(Node root)
    {
        var ground = new Node("Ground", root);
        ground.Fill();
        ground.Add<LandGround>();
    }
}
