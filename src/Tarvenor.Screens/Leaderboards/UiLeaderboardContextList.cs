/*
 * Builds one tab for each context in m_contextTypes and lets the dialog mark one from code.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>The tabs for players and alliances.</summary>
public sealed class UiLeaderboardContextList : UiTabList
{
    [Authored] public UiLeaderboardContext[] m_contextTypes = [];

    public void SetSelectedContext(UiLeaderboardContext context)
    {
        // No tab has the context if the index is -1, and the selection then stays as it is.
        int index = m_activeEntryObjects.FindIndex(tab => ((UiLeaderboardContextEntry)tab).GetContext() == context);
        if (index >= 0) SetSelectedEntry(index, notify: false);
    }

    protected override int GetLength() => m_contextTypes.Length;

    protected override void Fill()
    {
        // Adds as many tabs as GetLength reports.
        foreach (var context in m_contextTypes) ((UiLeaderboardContextEntry)AddEntry()).Initialize(context);
    }
}
