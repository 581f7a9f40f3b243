/*
 * Reads and writes dictionaries by way of one form for the keys and one for the values, both found
 * once from the type's two generic arguments.
 */
using System.Collections;
using System.Text.Json;

namespace MainGame;

/// <summary>A dictionary, as an object whose names are its keys.</summary>
internal sealed class DictionaryForm(Type type) : JsonForm(type)
{
    /// <summary>
    /// Keys must be of a type with a plain form; for another the cast throws here.
    /// </summary>
    private readonly PlainForm keyForm = (PlainForm)Of(type.GetGenericArguments()[0]);
    private readonly JsonForm valueForm = Of(type.GetGenericArguments()[1]);

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        var entries = (IDictionary)Activator.CreateInstance(Type)!;
        while (HasNextName(ref reader)) entries[keyForm.ReadKey(reader.GetString()!)] = valueForm.ReadNext(ref reader);
        return entries;
    }

    protected override void WriteValue(Utf8JsonWriter writer, object value)
    {
        writer.WriteStartObject();
        if (value is IDictionary { Count: > 0 } entries)
            for (var entry = entries.GetEnumerator(); entry.MoveNext();)
            {
                PlainForm.WriteKey(writer, entry.Key);
                valueForm.Write(writer, entry.Value);
            }
        writer.WriteEndObject();
    }
}
