/*
 * Makes one tab for each name and tells the journal the index of the page that was selected.
 */
using Tarvenor.Gallery.Controls;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Three tabs that fill themselves.</summary>
sealed class SampleTabs : UiTabList
{
    /// <summary>
    /// GetLength and Fill both read this array, so the announced length matches the entries.
    /// </summary>
    static readonly string[] s_names = ["Players", "Alliances", "Worlds"];

    [Authored] public Journal Journal;

    protected override int GetLength() => s_names.Length;

    protected override void Fill()
    {
        foreach (string name in s_names) ((UiTabListButton)AddEntry()).m_text.Text = name;
    }

    protected override void OnAfterSelectionChange(int old, int index) => Journal.Tell($"Page {index}");
}
