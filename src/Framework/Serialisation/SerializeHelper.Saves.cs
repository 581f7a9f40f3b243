using System.Buffers;
using System.Buffers.Text;
using System.Collections;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;
using ErrorEventArgs = Newtonsoft.Json.Serialization.ErrorEventArgs;

namespace ZendaFramework;

/// <remarks>The steps between a record and the content of its file, for whoever keeps the files himself. These throw, and run on any thread.</remarks>
public static partial class SerializeHelper
{
    private const int CipherBlock = 16;

    private static readonly UTF8Encoding WithoutMark = new(encoderShouldEmitUTF8Identifier: false);
    private static readonly KnownTypeNames SavedTypes = new();
    private static readonly SavedMembersResolver Contracts = new(SavedTypes);

    private static JsonSerializer Serializer => new()
    {
        ContractResolver = Contracts,
        SerializationBinder = SavedTypes,
        ConstructorHandling = ConstructorHandling.AllowNonPublicDefaultConstructor,
    };

    /// <summary>Gets to know a class and all that it holds, which the first reading or writing would do otherwise.</summary>
    public static void Prepare(Type type) => Prepare(type, []);

    /// <summary>The names of the members that are read back.</summary>
    public static IEnumerable<string> GetSavedNames(Type type) =>
        ((JsonObjectContract)Contracts.ResolveContract(type)).Properties.Where(member => member is { Writable: true, Ignored: false })
        .Select(member => member.PropertyName!);

    public static void WriteJson(Stream text, object record)
    {
        using var writer = new StreamWriter(text, WithoutMark, leaveOpen: true);
        Serializer.Serialize(writer, record);
    }

    /// <param name="names">Gets the names that the text has at its top, known to the class or not.</param>
    public static T ReadJson<T>(Stream text, ICollection<string>? names = null) where T : class
    {
        using var reader = new NotingReader(new StreamReader(text), names) { DateParseHandling = DateParseHandling.None };
        var serializer = Serializer;
        serializer.Error += PassOverUnknownKey;
        return serializer.Deserialize<T>(reader) ?? throw new JsonSerializationException("The text holds no object.");
    }

    /// <summary>What would come back from a file.</summary>
    public static T Copy<T>(T part) where T : class
    {
        var text = new MemoryStream();
        WriteJson(text, part);
        text.Position = 0;
        return ReadJson<T>(text);
    }

    public static void Encipher(ReadOnlySpan<byte> text, IBufferWriter<byte> content) =>
        EncryptUtil.AesBytes(text, content, Keys.Value.keyText, Keys.Value.ivText);

    public static Stream Decipher(byte[] content) =>
        new MemoryStream(EncryptUtil.UnAesBytes(new MemoryStream(content), Keys.Value.keyText, Keys.Value.ivText).ToArray());

    /// <summary>Whether it has the form that <see cref="Encipher"/> gives, under whatever key.</summary>
    public static bool IsCipherText(ReadOnlySpan<byte> content) => Base64.IsValid(content, out var length) && length > 0 && length % CipherBlock == 0;

    /// <summary>An entry for something that only another version knows, such as a language, does not cost all the others. Known keys are no texts any more.</summary>
    private static void PassOverUnknownKey(object? sender, ErrorEventArgs error) =>
        error.ErrorContext.Handled |= error.CurrentObject is IDictionary entries && error.ErrorContext.Member is string
            && entries.GetType().GenericTypeArguments is [{ IsEnum: true }, _];

    private static void Prepare(Type? type, HashSet<Type> seen)
    {
        if (type == null || !seen.Add(type)) return;
        var contract = Contracts.ResolveContract(type);
        Prepare((contract as JsonArrayContract)?.CollectionItemType ?? (contract as JsonDictionaryContract)?.DictionaryValueType, seen);
        if (contract is not JsonObjectContract owner) return;
        foreach (var member in owner.Properties) Prepare(member.PropertyType, seen);
    }

    private sealed class NotingReader(TextReader text, ICollection<string>? names) : JsonTextReader(text)
    {
        public override bool Read()
        {
            var hasRead = base.Read();
            if (TokenType == JsonToken.PropertyName && Depth == 1) names?.Add((string)Value!);
            return hasRead;
        }
    }
}
