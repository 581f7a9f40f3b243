using System.Diagnostics;

namespace ZendaFramework;

public static partial class Helper
{
    public static T[] MergerArray<T>(T[]? first, T[]? second) => first == null || second == null ? [] : [.. first, .. second];

    /// <summary>The arguments from a position on.</summary>
    public static object?[] NewArgList(object?[]? args, int start) =>
        args != null && (uint)start < (uint)args.Length ? args[start..] : [];

    public static string[] NewStringList(string[]? args, int start) =>
        args != null && (uint)start < (uint)args.Length ? args[start..] : [];

    /// <summary>An int, or the number in a text; else 0.</summary>
    public static int QueryIntArgs(object?[]? args, int index) => ListHelper.TryGet<object>(args, index) switch
    {
        int number => number,
        string text => String2Int(text),
        _ => 0,
    };

    public static bool QueryBoolArgs(object?[]? args, int index) => ListHelper.TryGet<bool>(args, index);

    public static float QueryFloatArgs(object?[]? args, int index) => ListHelper.TryGet<float>(args, index);

    /// <summary>The chain of callers for a log line, the outermost first: "B::g()->A::f()".</summary>
    public static string GetStackTraceModelName() => string.Join("()->", new StackTrace(1).GetFrames()
        .Select(frame => frame.GetMethod())
        .Select(method => $"{method?.DeclaringType?.Name}::{method?.Name}")
        .Reverse()) + "()";
}
