namespace ZendaFramework.Editor;

/// <summary>The name of an editor command that has no work in this build.</summary>
public sealed class WordSorceSumToExcel;
