using System.Globalization;
using System.Text.RegularExpressions;

namespace ZendaFramework;

/// <summary>Fills the tags of a text, such as "&lt;name&gt;", with what is registered for them.</summary>
public sealed partial class RegexHelper
{
    private readonly Dictionary<string, Func<string>> fillers = [];

    /// <summary>The key is the whole tag with its brackets. The first filler of a key stays.</summary>
    public void RegisterKeyProcess(string key, Func<string> process)
    {
        if (!fillers.TryAdd(key, process)) Log.w("Already Register Key Process:" + key);
    }

    public void UnRegisterKeyProcess(string key) => fillers.Remove(key);

    public void RemoveAllKeyProcess() => fillers.Clear();

    /// <summary>The text with its known tags filled; unknown ones stay.</summary>
    public string ProcessString(string rawValue) => Tag().Replace(rawValue, tag => Key2Value(tag.Value));

    public string Key2Value(string key) => fillers.TryGetValue(key, out var process) ? process() : key;

    /// <summary>All digits of a text read as one number. A text without digits is an error.</summary>
    public static int ExtractNumbers(string input) =>
        int.Parse(string.Concat(input.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture);

    [GeneratedRegex("<([^<]*)>")]
    private static partial Regex Tag();
}
