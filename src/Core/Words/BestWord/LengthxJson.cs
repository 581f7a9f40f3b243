using System.Text.Json.Serialization;

namespace MainGame;

/// <summary>The start waits for this list, and generated code reads it in half the time of <see cref="ZendaFramework.JsonHelper"/>.</summary>
[JsonSerializable(typeof(List<Lengthx>))]
internal sealed partial class LengthxJson : JsonSerializerContext;
