using MainGame.Playing;

namespace Cardwise.Look;

/// <summary>
/// Something to take a picture of: a <see cref="Scene"/> that is put together or a <see cref="PlayedScene"/> of the whole game.
/// Each class below this one is found by itself; its name on the command line is that of the class without "Scene", in small letters.
/// </summary>
public abstract class Subject
{
    public virtual string Name => GetType().Name.Replace("Scene", "").ToLowerInvariant();

    /// <summary>What the picture shows, for the list of scenes.</summary>
    public abstract string About { get; }

    /// <summary>States that can be asked for with <c>--state</c>.</summary>
    public virtual IReadOnlyList<string> States => [];

    /// <summary>The states that <c>--all</c> draws.</summary>
    public virtual IReadOnlyList<string> Samples => States;

    /// <summary>How much game time passes before the picture is taken.</summary>
    public virtual float Seconds => 0.5f;

    /// <summary>Throws <see cref="PlayException"/> after the picture when the game has logged an error.</summary>
    public abstract void TakePicture(LookOptions options, string path);
}
