namespace ZendaFramework;

/// <summary>Begins every download anew.</summary>
public sealed class WWWDownloader : FileDownloader<WWWDownloader>
{
    protected override bool Resumes => false;
}
