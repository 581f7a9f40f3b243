using System.Reflection;

namespace TableDataConfig;

/// <summary>One column of a table: a parameter of the row's constructor.</summary>
internal sealed class TableColumn(string table, ParameterInfo parameter)
{
    private readonly CellConverter convert = CellConverters.For(parameter.ParameterType);
    private readonly bool isIssued = parameter.IsDefined(typeof(IssuedAttribute));

    public object Read(string line, Range cell) => (isIssued ? Issued(line, line[cell]) : null) ?? convert(line.AsSpan(cell));

    private string? Issued(string line, string value) =>
        value is "" or "-1" ? null : IssuedValues.Find(table, line[..line.IndexOf('\t')], parameter.Name!);
}
