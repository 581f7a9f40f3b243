using System.Text;

namespace ZendaFramework;

/// <summary>A data file: a board, a list of words.</summary>
public sealed class TextAsset(string name, byte[] bytes)
{
    private string? decoded;

    public string Name { get; } = name;

    public byte[] Bytes { get; } = bytes;

    public string Text => decoded ??= Encoding.UTF8.GetString(Bytes);
}
