/*
 * Calls the public methods of each record by reflection and compares its text before and after. A
 * method that alters the text while isDirty stays false is reported as "Class.Method", and what is
 * left after taking out MayWait must be empty. A new method is thus covered as soon as it is
 * written, provided Sample can make its arguments.
 */
using System.Reflection;
using System.Text;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What a record does not say to have changed is lost at a kill.</summary>
public sealed class RecordMarkTests : PlayerTest
{
    /// <summary>An empty map is no loss, and whoever clears the rows fills them again.</summary>
    private static readonly string[] MayWait = ["LevelsData.GetReplays", "LevelsData.ClearReplay", "HotFixData.ClearConfigs"];

    [Fact]
    public void Every_method_that_changes_a_record_marks_it()
    {
        var records = typeof(GameData).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(IDataClass)));
        Assert.Empty(records.SelectMany(FindForgotten).Distinct().Except(MayWait));
    }

    /// <summary>Calls each with several arguments, on a new record and on one that has something to lose.</summary>
    private static IEnumerable<string> FindForgotten(Type type)
    {
        // Property accessors have special names, generic methods cannot be invoked without type
        // arguments, and the two named methods serve as preparation further down. Inherited
        // methods such as SetDataDirty are left out by DeclaredOnly.
        var methods = type.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(method => method is { IsSpecialName: false, IsGenericMethod: false, Name: not ("OnDataLoadFinish" or "InitWithDefaultData")}).ToList();
        // Samples 0 and 1 work on a new record, 2 and 3 on one that the other methods have filled.
        // Odd and even samples differ in their arguments.
        foreach (var method in methods)
            for (var sample = 0; sample < 4; sample++)
            {
                var record = (IDataClass)Activator.CreateInstance(type)!;
                record.InitWithDefaultData();
                record.OnDataLoadFinish();
                // What takes away needs something to take.
                if (sample > 1) methods.FindAll(other => other != method && !TakesAway(other)).ForEach(other => Call(record, other, 0));
                // The second call meets what the first has left behind, so a change that needs an
                // earlier entry shows too.
                for (var time = 0; time < 2; time++)
                {
                    // Preparation may have left a mark that would hide a forgotten one. The reset
                    // comes before the text is taken because isDirty is itself part of it.
                    record.ResetDataDirty();
                    var before = Write(record);
                    Call(record, method, sample);
                    if (!record.isDirty && Write(record) != before) yield return $"{type.Name}.{method.Name}";
                }
            }
    }

    /// <summary>
    /// Goes by name alone: "Re" covers such methods as Remove, Reduce and Reset. Called during
    /// preparation, they could empty what the others have filled.
    /// </summary>
    private static bool TakesAway(MethodInfo method) =>
        method.Name.StartsWith("Clear", StringComparison.Ordinal) || method.Name.StartsWith("Re", StringComparison.Ordinal);

    /// <summary>
    /// The first argument uses the sample and the others its opposite, so two numbers are never
    /// equal: sample 0 gives 1 and 2, sample 1 gives 2 and 1.
    /// </summary>
    private static void Call(IDataClass record, MethodInfo method, int sample) =>
        method.Invoke(record, [.. method.GetParameters().Select((parameter, i) => Sample(parameter.ParameterType, (i == 0 ? sample : sample + 1) % 2))]);

    private static string Write(IDataClass record)
    {
        using var text = new MemoryStream();
        SerializeHelper.WriteJson(text, record);
        return Encoding.UTF8.GetString(text.ToArray());
    }

    /// <summary>
    /// One string has the form of a date and the other has not, for methods that read a day from
    /// it. Types not named here need a constructor without parameters.
    /// </summary>
    private static object? Sample(Type type, int sample)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return sample == 0 ? "20250806" : "x";
        if (type == typeof(bool)) return sample == 0;
        if (type == typeof(DateTime)) return new DateTime(2025, 8, 7 + sample);
        if (type.IsEnum) return Enum.GetValues(type).GetValue(1);
        return type.IsPrimitive ? Convert.ChangeType(1 + sample, type) : Activator.CreateInstance(type);
    }
}
