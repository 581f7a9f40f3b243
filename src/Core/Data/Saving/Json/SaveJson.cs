using System.Buffers;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace MainGame;

/// <summary>
/// Records as JSON text and back. A serialiser would have a thousand methods compiled for them at every start, which takes
/// several times as long as reading the largest save; the forms here are the same code for all classes.
/// </summary>
internal static class SaveJson
{
    /// <summary>Otherwise the plus sign in each of thousands of dates would be escaped.</summary>
    private static readonly JsonWriterOptions NotForWebPages = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Has the runtime compile the kinds of dictionary that grow large in a save, each of which is code of its own.</summary>
    public static void Prepare()
    {
        var numbers = Enumerable.Range(0, 4);
        Copy(numbers.ToDictionary(GetDay));
        Copy(numbers.ToDictionary(GetDay, number => (double)number));
        Copy(numbers.ToDictionary(GetDay, _ => numbers.ToDictionary(number => number)));
        Copy(numbers.ToDictionary(number => number, number => new LevelData { startTime = GetDay(number) }));

        static DateTime GetDay(int number) => DateTime.Today.AddDays(number);
    }

    public static void Write(IBufferWriter<byte> text, object record)
    {
        using var writer = new Utf8JsonWriter(text, NotForWebPages);
        JsonForm.Of(record.GetType()).Write(writer, record);
    }

    /// <summary>Throws where the text is no JSON or does not fit the class.</summary>
    public static T? Read<T>(ReadOnlySpan<byte> text) where T : class
    {
        var reader = new Utf8JsonReader(text);
        return (T?)JsonForm.Of(typeof(T)).ReadNext(ref reader);
    }

    public static T? Copy<T>(T? part) where T : class
    {
        if (part == null) return null;
        var text = new ArrayBufferWriter<byte>();
        Write(text, part);
        return Read<T>(text.WrittenSpan);
    }
}
