/*
 * Turns one UiLeaderboardContext into a tab. Initialize stores the context and sets the caption,
 * and selecting the tab hands that context to the dialog, which decides whether anything has to be
 * reloaded.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Leaderboards;

/// <summary>The tab for players or for alliances.</summary>
public sealed class UiLeaderboardContextEntry : UiTabListButton
{
    [Authored] public UiLeaderboardsDialog m_dialog;

    UiLeaderboardContext m_context;

    public UiLeaderboardContext GetContext() => m_context;

    public void Initialize(UiLeaderboardContext context)
    {
        m_context = context;
        // Every context other than Players gets the alliance caption.
        m_text.Text = UiTextTools.Localize(context == UiLeaderboardContext.Players
            ? "base.leaderboards.sort_state_players"
            : "base.leaderboards.sort_state_alliance");
    }

    protected override void OnSelectedStateChanged(bool selected)
    {
        base.OnSelectedStateChanged(selected);
        if (selected) m_dialog.SetContext(m_context);
    }
}
