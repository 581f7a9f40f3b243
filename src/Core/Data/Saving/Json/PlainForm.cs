/*
 * Converts single values between JSON and boxed objects, choosing the reader or writer method by a
 * type code that is looked up once per form. Enumerations are numbers as values but names as
 * dictionary keys, because WriteKey lets them fall through to their text. A type without a case of
 * its own is refused only when a value is read or written, not when the form is made.
 */
using System.Globalization;
using System.Text.Json;

namespace MainGame;

/// <summary>Numbers, texts, truth values, times and enumerations: as values, and as the keys of a dictionary.</summary>
internal sealed class PlainForm(Type type) : JsonForm(type)
{
    /// <summary>
    /// In bytes. The longest int takes 11 and the longest time in the O format 33, so both fit.
    /// </summary>
    private const int LongestKey = 40;

    /// <summary>
    /// Boxed once, so that reading a truth value allocates nothing.
    /// </summary>
    private static readonly object True = true, False = false;

    private readonly TypeCode code = Type.GetTypeCode(type);
    /// <summary>
    /// The type code of an enumeration is that of its underlying number, so this has to be asked
    /// before the code.
    /// </summary>
    private readonly bool isEnum = type.IsEnum;

    public object ReadKey(string name) => code switch
    {
        _ when isEnum => Enum.Parse(Type, name),
        TypeCode.DateTime => DateTime.Parse(name, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind),
        _ => Convert.ChangeType(name, code, CultureInfo.InvariantCulture),
    };

    public static void WriteKey(Utf8JsonWriter writer, object key)
    {
        Span<byte> text = stackalloc byte[LongestKey];
        if (key is int number && number.TryFormat(text, out var length, provider: CultureInfo.InvariantCulture)) writer.WritePropertyName(text[..length]);
        else if (key is DateTime time && time.TryFormat(text, out length, "O")) writer.WritePropertyName(WithoutEmptyFraction(text[..length]));
        else writer.WritePropertyName(Convert.ToString(key, CultureInfo.InvariantCulture)!);
    }

    protected override object ReadValue(ref Utf8JsonReader reader) => code switch
    {
        _ when isEnum => Enum.ToObject(Type, reader.GetInt32()),
        TypeCode.Int32 => reader.GetInt32(),
        TypeCode.Boolean => reader.GetBoolean() ? True : False,
        TypeCode.String => reader.GetString()!,
        TypeCode.DateTime => reader.GetDateTime(),
        TypeCode.Int64 => reader.GetInt64(),
        TypeCode.Single => reader.GetSingle(),
        TypeCode.Double => reader.GetDouble(),
        _ => throw new NotSupportedException($"A save cannot hold {Type}."),
    };

    protected override void WriteValue(Utf8JsonWriter writer, object value)
    {
        switch (code)
        {
            // Enumerations over int come here too, as a boxed one can be unboxed as its underlying
            // type.
            case TypeCode.Int32: writer.WriteNumberValue((int)value); break;
            case TypeCode.Boolean: writer.WriteBooleanValue((bool)value); break;
            case TypeCode.String: writer.WriteStringValue((string)value); break;
            case TypeCode.DateTime: writer.WriteStringValue((DateTime)value); break;
            case TypeCode.Int64: writer.WriteNumberValue((long)value); break;
            case TypeCode.Single: writer.WriteNumberValue((float)value); break;
            case TypeCode.Double: writer.WriteNumberValue((double)value); break;
            default: throw new NotSupportedException($"A save cannot hold {Type}.");
        }
    }

    /// <summary>
    /// Works in place: in 2024-05-01T00:00:00.0000000+02:00 the fraction starts at 19, the six
    /// bytes of the offset move there from 27, and 25 of 33 bytes remain. A fraction with any other
    /// digit stays whole.
    /// </summary>
    private static Span<byte> WithoutEmptyFraction(Span<byte> time)
    {
        var empty = ".0000000"u8;
        if (time.IndexOf(empty) is not (>= 0 and var at)) return time;
        time[(at + empty.Length)..].CopyTo(time[at..]);
        return time[..^empty.Length];
    }
}
