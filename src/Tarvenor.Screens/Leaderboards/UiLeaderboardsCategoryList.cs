/*
 * Builds the category tabs from a fixed array and lets the dialog mark one of them from code.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>The tabs for the categories by which players and alliances are ranked.</summary>
public sealed class UiLeaderboardsCategoryList : UiTabList
{
    /// <summary>
    /// The order here is the order of the tabs. GetLength and Fill both read this array, so they
    /// agree on the count.
    /// </summary>
    static readonly UiLeaderboardType[] s_types = [UiLeaderboardType.ByPower, UiLeaderboardType.ByKilledTroops, UiLeaderboardType.ByKilledMonsters];

    public void SetSelectedCategory(UiLeaderboardType type)
    {
        int index = m_activeEntryObjects.FindIndex(tab => ((UiLeaderboardsCategoryEntry)tab).GetCategory() == type);
        if (index >= 0) SetSelectedEntry(index, notify: false);
    }

    protected override int GetLength() => s_types.Length;

    protected override void Fill()
    {
        foreach (var type in s_types) ((UiLeaderboardsCategoryEntry)AddEntry()).Initialize(type);
    }
}
