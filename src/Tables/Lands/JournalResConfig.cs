namespace TableDataConfig;

/// <param name="name">Read by nothing.</param>
/// <param name="source">What the names of its pictures begin with.</param>
/// <param name="layout">The page: the numbers of big, middle and small photos, and a variant.</param>
public sealed record JournalResConfigClass(int id, string name, string source, string layout);

/// <summary>The pictures and the page of each photo album.</summary>
public sealed class JournalResConfig : ConfigTable<int, JournalResConfigClass>;
