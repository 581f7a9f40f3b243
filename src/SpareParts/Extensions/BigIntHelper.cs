using System.Text;

namespace ZendaFramework;

public static class BigIntHelper
{
    /// <summary>The digits in groups counted from the end: 1234567 in threes becomes 1,234,567.</summary>
    public static string Convert2CurrencyFormat(string msg, int offset)
    {
        var text = new StringBuilder(msg);
        for (var i = msg.Length - offset; i > 0; i -= offset) text.Insert(i, ',');
        return text.ToString();
    }
}
