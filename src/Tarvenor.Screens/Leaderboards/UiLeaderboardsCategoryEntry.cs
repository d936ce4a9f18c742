/*
 * Turns one UiLeaderboardType into a tab whose selection passes that type on to the dialog.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>The tab of one category.</summary>
public sealed class UiLeaderboardsCategoryEntry : UiTabListButton
{
    [Authored] public UiLeaderboardsDialog m_dialog;

    UiLeaderboardType m_type;

    public UiLeaderboardType GetCategory() => m_type;

    public void Initialize(UiLeaderboardType type)
    {
        m_type = type;
        // The key contains the enum member's name, as in "base.leaderboards.category_ByPower", so
        // renaming a member also changes the key.
        m_text.Text = UiTextTools.Localize($"base.leaderboards.category_{type}");
    }

    protected override void OnSelectedStateChanged(bool selected)
    {
        base.OnSelectedStateChanged(selected);
        if (selected) m_dialog.SetLeaderboardType(m_type);
    }
}
