/*
 * Prepares a clean state for tests that open panels: the constructor writes a small layout for
 * each panel class, the mask and the transition, and Open loads one and returns it. MissingPanel
 * is left out of the list, because tests rely on its load failing.
 */
using Cardwise.Host;
using ZendaFramework.Tests.Resources;

namespace ZendaFramework.Tests;

/// <summary>Gives the noting panels their layouts, of two canvases each.</summary>
public abstract class PanelTest : ContentTest
{
    /// <summary>Frames in which a layout is surely loaded and its panel opened.</summary>
    protected const int LoadTime = 6;

    protected PanelTest()
    {
        // Notes and the known layouts are static and outlive a test, so both are emptied before
        // new files are written.
        NotingPanel.Notes.Clear();
        Layouts.Forget();
        Layouts.Types.AddAround(typeof(APanel));
        foreach (var name in new[] { nameof(APanel), nameof(BPanel), nameof(CPanel), nameof(DPanel), nameof(EDialog), nameof(FScreen) })
            Write($"layouts/{name}.layout", $"{name}: {name} fill\n  Inner: node\n    with Canvas\n");
        Write("layouts/MaskPanel.layout", "MaskPanel: node fill\n");
        Write("layouts/TransitionPanel.layout", "TransitionPanel: node fill\n  Cover: DimWithHole fill\n    with Group\n");
        ResMgr.S.Init();
    }

    public override void Dispose()
    {
        base.Dispose();
        Layouts.Forget();
        GC.SuppressFinalize(this);
    }

    protected T Open<T>() where T : AbstractPanel
    {
        UIMgr.S.OpenPanel<T>();
        Frames(LoadTime);
        // Null, in spite of the "!", if the panel could not be loaded or closed itself while
        // opening.
        return UIMgr.S.FindPanel<T>()!;
    }
}
