/*
 * Reads and writes one LevelData with each member's name and type spelled out in code, where
 * ObjectForm would go through reflection. ReadValue fills a new LevelData from whatever members
 * the text has, in any order; WriteValue puts out the whole set in a fixed order. The two lists of
 * names must match: a member that stands in only one of them does not survive a save and a load.
 */
using System.Text.Json;

namespace MainGame;

/// <summary>Spelled out, because a save has thousands of results: they take most of the time of reading or writing it.</summary>
internal sealed class LevelDataForm() : JsonForm(typeof(LevelData))
{
    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        var result = new LevelData();
        while (HasNextName(ref reader))
        {
            // The span points into the text being read, so it still holds the name after the
            // reader moves on to the value. It is raw text, so a name written with escapes matches
            // nothing and is skipped.
            var name = reader.ValueSpan;
            reader.Read();
            // A null or a value of another kind makes the getter throw. Of a repeated member the
            // last one counts.
            if (name.SequenceEqual("Level"u8)) result.Level = reader.GetInt32();
            else if (name.SequenceEqual("Star"u8)) result.Star = reader.GetInt32();
            else if (name.SequenceEqual("Bonus"u8)) result.Bonus = reader.GetBoolean();
            else if (name.SequenceEqual("ReceiveBonus"u8)) result.ReceiveBonus = reader.GetBoolean();
            else if (name.SequenceEqual("Win"u8)) result.Win = reader.GetBoolean();
            else if (name.SequenceEqual("ReportNewStart"u8)) result.ReportNewStart = reader.GetBoolean();
            else if (name.SequenceEqual("ReportNewSuccess"u8)) result.ReportNewSuccess = reader.GetBoolean();
            else if (name.SequenceEqual("startTime"u8)) result.startTime = reader.GetDateTime();
            else if (name.SequenceEqual("maxScore"u8)) result.maxScore = reader.GetInt32();
            else if (name.SequenceEqual("remakeTimes"u8)) result.remakeTimes = reader.GetInt32();
            else if (name.SequenceEqual("CostExtraNum"u8)) result.CostExtraNum = reader.GetInt32();
            else reader.Skip();
        }
        return result;
    }

    protected override void WriteValue(Utf8JsonWriter writer, object value)
    {
        var result = (LevelData)value;
        writer.WriteStartObject();
        writer.WriteNumber("Level"u8, result.Level);
        writer.WriteNumber("Star"u8, result.Star);
        writer.WriteBoolean("Bonus"u8, result.Bonus);
        writer.WriteBoolean("ReceiveBonus"u8, result.ReceiveBonus);
        writer.WriteBoolean("Win"u8, result.Win);
        writer.WriteBoolean("ReportNewStart"u8, result.ReportNewStart);
        writer.WriteBoolean("ReportNewSuccess"u8, result.ReportNewSuccess);
        writer.WriteString("startTime"u8, result.startTime);
        writer.WriteNumber("maxScore"u8, result.maxScore);
        writer.WriteNumber("remakeTimes"u8, result.remakeTimes);
        writer.WriteNumber("CostExtraNum"u8, result.CostExtraNum);
        writer.WriteEndObject();
    }
}
