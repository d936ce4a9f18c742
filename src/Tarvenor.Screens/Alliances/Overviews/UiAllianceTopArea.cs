/*
 * Fills the head of the page from the provider and hands the alliance's id on to the icons, the
 * language view and the leaderboard link. UpdateContent is tied to the alliance and detail events,
 * and takes a level of -1 to mean that the details are not loaded yet.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>The head of an alliance's page: its values, its level, and who may join it.</summary>
public sealed class UiAllianceTopArea : UiAllianceValues
{
    [Authored] public Text m_joinMode, m_level;
    /// <summary>Shown only for the player's own alliance.</summary>
    [Authored] public UiAllianceXpProgress m_allianceXpProgressBar;
    [Authored] public UiAllianceInfoEditIcon[] m_editIcons = [];
    [Authored] public UiAllianceLanguageEdit m_language;
    [Authored] public UiLeaderboardsLink m_leaderboardsLink;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_joinMode.Value = Localize(Provider.IsLocked(AllianceId) ? "join_mode_locked" : "join_mode_open");
        int level = Provider.GetAllianceLevel(AllianceId);
        bool isLoaded = level != -1;
        // A loaded level is shown as at least 1, so 0 gives level 1, while -1 leaves the text
        // empty.
        m_level.Value = isLoaded ? UiTextTools.Fill("base.label.level_x", Math.Max(level, 1)) : "";
        m_allianceXpProgressBar.SceneObject.SetActive(isLoaded && IsOwnAlliance);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
    }

    protected override void OnAllianceIdChanged()
    {
        // The parts get the new id before the base class reacts to the change.
        foreach (var icon in m_editIcons) icon.AllianceId = AllianceId;
        m_language.AllianceId = AllianceId;
        m_leaderboardsLink.SetTarget(UiLeaderboardContext.Alliance, UiLeaderboardType.ByPower, AllianceId);
        base.OnAllianceIdChanged();
    }
}
