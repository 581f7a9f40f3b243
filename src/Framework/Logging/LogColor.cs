namespace ZendaFramework;

/// <summary>The colours of the log's console, as the hexadecimal digits of their tags.</summary>
public static class LogColor
{
    public const string Red = "FF0000";
    public const string Green = "00FF00";
    public const string Blue = "0000FF";
    public const string Cyan = "00FFFF";
    public const string Magenta = "FF00FF";
    public const string Yellow = "FFEB04";
    public const string Grey = "808080";
    public const string White = "FFFFFF";
    public const string Black = "000000";
}
