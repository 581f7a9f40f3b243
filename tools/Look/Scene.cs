using Cardwise.Host;
using MainGame;

namespace Cardwise.Look;

/// <summary>
/// Something to take a picture of. Each class below this one is found by itself; its name on the command line is that of
/// the class without "Scene", in small letters.
/// </summary>
public abstract class Scene
{
    public virtual string Name => GetType().Name.Replace("Scene", "").ToLowerInvariant();

    /// <summary>What the picture shows, for the list of scenes.</summary>
    public abstract string About { get; }

    /// <summary>States that can be asked for with <c>--state</c>.</summary>
    public virtual IReadOnlyList<string> States => [];

    /// <summary>How much game time passes before the picture is taken.</summary>
    public virtual float Seconds => 0.5f;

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
