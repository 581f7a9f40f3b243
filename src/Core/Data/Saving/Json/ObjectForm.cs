using System.Text.Json;

namespace MainGame;

/// <summary>An object by its members. Those that a file lacks keep what the constructor gave them; unknown ones are passed over.</summary>
internal sealed class ObjectForm(Type type) : JsonForm(type)
{
    private readonly SavedMember[] members = SavedMember.AllOf(type);

    /// <summary>For a reader that is inside the object already.</summary>
    public object ReadMembers(ref Utf8JsonReader reader)
    {
        var owner = Activator.CreateInstance(Type, nonPublic: true)!;
        for (var next = 0; HasNextName(ref reader);)
        {
            if (Find(ref reader, ref next) is { } member) member.Read(ref reader, owner);
            else reader.Skip();
        }
        return owner;
    }

    public void WriteMembers(Utf8JsonWriter writer, object owner)
    {
        foreach (var member in members) member.Write(writer, owner);
    }

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        return ReadMembers(ref reader);
    }

    protected override void WriteValue(Utf8JsonWriter writer, object value)
    {
        writer.WriteStartObject();
        WriteMembers(writer, value);
        writer.WriteEndObject();
    }

    /// <summary>Files mostly have the members in our own order, so the search goes on behind the last one found.</summary>
    private SavedMember? Find(ref Utf8JsonReader reader, ref int next)
    {
        for (var tried = 0; tried < members.Length; tried++)
        {
            var member = members[next];
            next = (next + 1) % members.Length;
            if (member.IsNamed(ref reader)) return member;
        }
        return null;
    }
}
