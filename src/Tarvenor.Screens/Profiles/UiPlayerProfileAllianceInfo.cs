/*
 * Shows the alliance data passed to SetContent and leaves clicks on the details button to a
 * callback from its owner. It does not keep the alliance's id, so the owner has to remember which
 * alliance the button leads to.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>The alliance of the player whose profile is shown, and the way to it.</summary>
public sealed class UiPlayerProfileAllianceInfo : Component
{
    [Authored] public AllianceEmblem m_emblem;
    [Authored] public Text m_tag, m_name;
    [Authored] public UiAllianceRankImage m_rank;
    [Authored] public UiButton m_detailsButton;

    public void SetContent(int allianceId, string? tag, string? name, UiAllianceRank rank)
    {
        m_emblem.Show(allianceId);
        // A missing tag or name is treated as an empty text, so that nothing of the alliance shown
        // before remains.
        m_tag.Value = ForeignText.Clean(tag ?? "");
        m_name.Value = ForeignText.Clean(name ?? "");
        m_rank.SetRank(rank);
    }

    public void SeDetailsButtonCallback(UiButton.CbClick callback) => m_detailsButton.SetClickCallback(callback);
}
