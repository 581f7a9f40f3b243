/*
 * Finds the record classes by reflection, so a new subclass of IDataClass is tested without being
 * listed here. CreateFilled and FillMembers call each other to build a record with its members
 * set, and the counter they share keeps the values apart. Read encrypts a text as a save file
 * would be and gives it to SaveDataMgr, which answers null for a text it does not accept. Records
 * are compared by their JSON, as they have no equality of their own to rely on.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What holds for the file of every record. The system's serialiser stands in for whoever else reads and writes saves.</summary>
public sealed class RecordFileTests : PlayerTest
{
    /// <summary>
    /// System.Text.Json leaves out fields unless told otherwise. Read-only properties are left out
    /// because they cannot be set on the way back.
    /// </summary>
    private static readonly JsonSerializerOptions Plain = new() { IncludeFields = true, IgnoreReadOnlyProperties = true };

    /// <summary>
    /// Starts at zero for each case, since xUnit makes a new instance of the class every time.
    /// </summary>
    private int values;

    public static TheoryData<Type> Records => [.. typeof(GameData).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(IDataClass)))];

    private static SaveFileSettings Keys => Settings.Section<SaveFileSettings>("saveFiles");

    [Theory]
    [MemberData(nameof(Records))]
    public void Every_member_goes_into_the_file_and_comes_back(Type type)
    {
        var record = (IDataClass)CreateFilled(type);
        // Taken before the game touches the record, so it is the measure for both ways: the game
        // writes and the system reads, then the system writes and the game reads.
        var expected = ToJson(record);
        SaveDataMgr.S.InjectData(type, record);

        // No frame is run in between, so InjectData must have the file in place when it returns.
        var written = EncryptUtil.UnAesStr(File.ReadAllText(Path.Combine(SaveDataMgr.Folder, type.FullName!)), Keys.keyText, Keys.ivText);
        Assert.Equal(expected, ToJson(JsonSerializer.Deserialize(written, type, Plain)));
        Assert.Equal(expected, ToJson(Read(type, expected)));
    }

    [Theory]
    [InlineData("""{"buyCount":"three"}""")]
    [InlineData("""{"buyCount":null}""")]
    [InlineData("""{"buyCount":3""")]
    [InlineData("[]")]
    [InlineData("null")]
    public void A_text_that_does_not_fit_its_class_is_no_record(string json) => Assert.Null(Read(typeof(ShopData), json));

    [Theory]
    [MemberData(nameof(Records))]
    public void No_record_takes_the_text_of_another(Type type)
    {
        var text = JsonHelper.ToJson(Activator.CreateInstance(type));
        // A text with only some of a record's members may be that of its older version.
        var names = SerializeHelper.GetSavedNames(type).ToHashSet();
        var takers = typeof(GameData).Assembly.GetTypes().Where(other => other.IsSubclassOf(typeof(IDataClass)) && Read(other, text) != null);
        Assert.Contains(type, takers);
        // A class may take a foreign text only if it knows all of its names and at least one more.
        // With the same set of names in two classes nothing could tell their files apart.
        Assert.All(takers, other => Assert.True(other == type || names.IsProperSubsetOf(SerializeHelper.GetSavedNames(other)), other.Name));
    }

    [Fact]
    public void The_text_has_read_only_members_fractions_and_type_names()
    {
        var player = Data<GameData>();
        (player.openSec, player.propItems[1]) = (2, new HeadPropItem());
        Host.Step();

        var written = EncryptUtil.UnAesStr(File.ReadAllText(FileOf<GameData>()), Keys.keyText, Keys.ivText);
        // The value 2 is written as 2.0, and the read-only isDirty is in the text although loading
        // cannot set it.
        Assert.All(["\"isDirty\":", "\"openSec\":2.0,", "{\"$type\":\"MainGame.HeadPropItem, "], part => Assert.Contains(part, written));
        Assert.DoesNotContain("\"nextCanShowRate\"", written);
    }

    private static string ToJson(object? record) => JsonSerializer.Serialize(record, Plain);

    private static IDataClass? Read(Type type, string json) =>
        SaveDataMgr.S.ReadRecord(type.FullName!, System.Text.Encoding.UTF8.GetBytes(EncryptUtil.AesStr(json, Keys.keyText, Keys.ivText)));

    /// <summary>No two values are the same, and none is what a constructor gives.</summary>
    private object CreateFilled(Type type)
    {
        // Comes first because Activator would return null for a nullable type.
        type = Nullable.GetUnderlyingType(type) ?? type;
        var number = ++values;
        if (type.IsEnum) return Enum.GetValues(type).Cast<object>().Last();
        // Quotes and a letter outside ASCII show whether escaping and encoding survive.
        if (type == typeof(string)) return $"\"Ñ {number}\"";
        // The kind goes round through Unspecified, Utc and Local. Number 4 gives Utc, 5000
        // milliseconds after midnight.
        if (type == typeof(DateTime)) return new DateTime(2025, 8, 6, 0, 0, 0, (DateTimeKind)(number % 3)).AddMilliseconds(number * 1250);
        // Number 3 becomes 1003 as an int, 1003.25 as a double and true as a bool.
        if (type.IsPrimitive) return Convert.ChangeType(1000.25 + number, type, null);
        if (type.IsArray) return new ArrayList { CreateFilled(type.GetElementType()!) }.ToArray(type.GetElementType()!);

        var made = Activator.CreateInstance(type, nonPublic: true)!;
        var held = type.GetGenericArguments();
        // One entry is enough to show that keys and values come back. Whatever is no collection is
        // filled member by member.
        if (made is IDictionary entries) entries[CreateFilled(held[0])] = CreateFilled(held[1]);
        else if (made is IList items) items.Add(CreateFilled(held[0]));
        else FillMembers(made);
        return made;
    }

    /// <summary>
    /// Goes down through nested classes without a limit, so a record must not contain its own type.
    /// </summary>
    private void FillMembers(object owner)
    {
        const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance;
        foreach (var field in owner.GetType().GetFields(Public)) field.SetValue(owner, CreateFilled(field.FieldType));
        // An ignored property would not come back from the file, but the system's serialiser does
        // not know this attribute and would still count it in the expected text. Left at its
        // default it is equal on both sides.
        foreach (var property in owner.GetType().GetProperties(Public).Where(property => property.SetMethod is { IsPublic: true }))
            if (!property.IsDefined(typeof(Newtonsoft.Json.JsonIgnoreAttribute))) property.SetValue(owner, CreateFilled(property.PropertyType));
    }
}
