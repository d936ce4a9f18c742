/*
 * Fills a list with numbered rows in its first frame and at each Refill, and reports selections to
 * the journal if there is one.
 */
using Tarvenor.Gallery.Controls;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Gallery.Widgets;

/// <summary>A list of numbered rows.</summary>
sealed class SampleRows : UiList
{
    /// <summary>
    /// Refill does not reset it: after a first filling with 14 rows, the next row is Row 15.
    /// </summary>
    int _made;

    /// <summary>
    /// Must be at least 3, because Refill disables the third row.
    /// </summary>
    [Authored] public int Length = 14;
    public Journal? Journal { get; set; }

    public void Refill()
    {
        BeginRefill();
        for (int i = 0; i < Length; i++) AddOne();
        ((SampleRow)GetEntry(2)!).Disabled = true;
        EndRefill();
        SetSelectedEntry(1, notify: false);
    }

    public void AddOne()
    {
        var row = (SampleRow)AddEntry();
        // A row that is used again may still be disabled from an earlier filling.
        row.Disabled = false;
        row.Show($"Row {++_made}");
    }

    public void RemoveSecond()
    {
        if (GetEntry(1) is { } row) RemoveEntry(row, reversed: false, setInactive: true);
    }

    protected override void OnAfterSelectionChange(int old, int index) => Journal?.Tell($"Selected {index} after {old}");
    protected override void OnFirstFrame() => Refill();
}
