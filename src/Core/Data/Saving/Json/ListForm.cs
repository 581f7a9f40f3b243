/*
 * Turns a JSON array into a list or an array and back, leaving the items to one form that is
 * chosen by the element type at construction.
 */
using System.Collections;
using System.Text.Json;

namespace MainGame;

/// <summary>A list or an array.</summary>
internal sealed class ListForm(Type type) : JsonForm(type)
{
    private readonly JsonForm itemForm = Of(type.GetElementType() ?? type.GetGenericArguments()[0]);

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        Expect(ref reader, JsonTokenType.StartArray);
        // The length of an array is known only at the closing bracket, so its items gather in an
        // ArrayList and are copied into a typed array at the end.
        var items = Type.IsArray ? new ArrayList() : (IList)Activator.CreateInstance(Type)!;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) items.Add(itemForm.Read(ref reader));
        return items is ArrayList collected ? collected.ToArray(Type.GetElementType()!) : items;
    }

    protected override void WriteValue(Utf8JsonWriter writer, object value)
    {
        var items = (IList)value;
        writer.WriteStartArray();
        for (var i = 0; i < items.Count; i++) itemForm.Write(writer, items[i]);
        writer.WriteEndArray();
    }
}
