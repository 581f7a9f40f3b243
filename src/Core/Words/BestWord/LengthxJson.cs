using System.Text.Json.Serialization;

namespace MainGame;

/// <summary>Lets the word list load without reflection, which would take longer than the list.</summary>
[JsonSerializable(typeof(List<Lengthx>))]
internal sealed partial class LengthxJson : JsonSerializerContext;
