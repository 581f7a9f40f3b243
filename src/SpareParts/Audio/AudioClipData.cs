using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A set of sounds to choose from, no two of one name.</summary>
public sealed class AudioClipData
{
    private readonly List<SoundClip> clips = [];

    public IReadOnlyList<SoundClip> audioClipList => clips;

    public bool isEmpty => clips.Count == 0;

    /// <summary>The number after the last underscore; -1 without one.</summary>
    public static int GetNumFromFileName(string fileName) =>
        fileName.LastIndexOf('_') is >= 0 and var at && int.TryParse(fileName.AsSpan(at + 1), CultureInfo.InvariantCulture, out var number) ? number : -1;

    /// <summary>Those without a number come first.</summary>
    public static int AudioClipComparor(SoundClip a, SoundClip b) => GetNumFromFileName(a.Name).CompareTo(GetNumFromFileName(b.Name));

    public SoundClip GetAudioClip(int index) => clips[index];

    public SoundClip? GetRandomClip() => isEmpty ? null : clips[RandomHelper.Range(0, clips.Count)];

    public SoundClip? Find(string? clipName) => clips.Find(clip => clip.Name == clipName);

    public void AddAudioClip(SoundClip? clip)
    {
        if (clip != null && Find(clip.Name) == null) clips.Add(clip);
    }

    public void ClearAllData() => clips.Clear();

    public void SortAsFileName() => clips.Sort(AudioClipComparor);
}
