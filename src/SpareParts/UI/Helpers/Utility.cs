using Cardwise.Host;

namespace ZendaFramework;

public static class Utility
{
    /// <summary>A colour as a web page writes it, in digits or by name; clear for a text that is none.</summary>
    public static Color ParseColor(string text)
    {
        if (text.StartsWith('#')) return ColorHelper.GetColor(text);
        var named = System.Drawing.Color.FromName(text);
        return new(named.R / 255f, named.G / 255f, named.B / 255f, named.A / 255f);
    }
}
