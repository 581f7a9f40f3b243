using System.Reflection;

namespace TableDataConfig;

/// <summary>One column of a table: a parameter of the row's constructor.</summary>
internal sealed class TableColumn(string table, ParameterInfo parameter)
{
    private readonly CellConverter convert = CellConverters.For(parameter.ParameterType);
    private readonly bool isIssued = parameter.IsDefined(typeof(IssuedAttribute));

    public object Read(string line, Range cell) =>
        isIssued
            ? IssuedValues.Replace(line[cell], table, line[..line.IndexOf('\t')], parameter.Name!)
            : convert(line.AsSpan(cell));
}
