/*
 * Shows one player of a report with picture, name, alliance, rank, location and power. Initialize
 * and ShowPower just store what is wanted and mark the view dirty if it differs from before.
 * UpdateContent then reads the player from ReportData and fills the widgets. GetPower decides
 * whether the number is a loss or the power that the player has.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>A participating player, and the power that he brought or lost.</summary>
public sealed class UiReportPlayerInfo : UiReportParticipantInfo
{
    long m_playerId = -1;
    bool m_shouldShowPowerLost = true;

    /// <summary>Whether the player stands for his side: the power is then what all who fought there have lost.</summary>
    [Authored] public bool m_isForSide;
    [Authored] public FacePart m_profileImage;
    [Authored] public UiAllianceRankImage m_rankImage;
    [Authored] public Text m_lostPower;
    [Authored] public SceneObject m_powerLine;
    [Authored] public UiOpenPlayerProfileButton m_openPlayerProfileButton;

    public void Initialize(long reportId, long playerId)
    {
        // Both ids have to match, since one report can be shown for another player and one player
        // in another report.
        if (reportId == ReportId && playerId == m_playerId) return;
        m_playerId = playerId;
        m_openPlayerProfileButton.PlayerId = (int)playerId;
        ReportId = reportId;
        NotifyDirty();
    }

    public void ShowPower(bool visible)
    {
        if (visible == m_shouldShowPowerLost) return;
        m_shouldShowPowerLost = visible;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var player = ReportData.GetPlayerInfo(ReportId, m_playerId);
        bool isOwn = player.id == Data.PlayerDataProvider.GetId();
        // The reader is tested first, so that he is shown as Own and not as an ally of his own
        // alliance.
        var relation = isOwn ? Relation.Own : Data.PlayerDataProvider.IsAllied((int)player.allianceId) ? Relation.Ally : Relation.Hostile;
        // Numbers below 1 fall back to the first picture: an avatar of 0 gives "avatar_1".
        m_profileImage.Show($"avatar_{Math.Max(1, player.avatar)}", Theme.Of(relation));
        m_name.Value = UiTextTools.FormatPlayerName(player, withAllianceTag: false);
        // The level text carries the alliance tag here, so the tag ABC becomes "[ABC]". Without a
        // tag it is empty, and the next line hides it.
        m_level.Value = string.IsNullOrEmpty(player.allianceTag) ? "" : $"[{ForeignText.Clean(player.allianceTag)}]";
        m_level.SceneObject.SetActive(m_level.Value != "");
        m_rankImage.SetRank(player.allianceRank);
        m_rankImage.SceneObject.SetActive(player.allianceRank != UiAllianceRank.Invalid);
        bool isAttacker = ReportData.IsAttacker(ReportId, m_playerId);
        SetParticipantLocation(isAttacker);
        // Reports tell only where the leader of each side lives.
        m_coordinatesButton.SceneObject.SetActive(ReportData.GetLeaderId(ReportId, isAttacker) == m_playerId);
        long power = GetPower();
        // A power of 0 hides the line, whether nothing was lost or nothing is known.
        m_powerLine.SetActive(m_shouldShowPowerLost && power != 0);
        m_lostPower.Value = UiTextTools.FormatValueWithDigitGrouping(power, asIncrement: false);
    }

    /// <summary>Negative for the power that was lost in a fight.</summary>
    long GetPower()
    {
        // Losses are counted as positive numbers and negated here, so 500 lost becomes -500.
        // m_isForSide selects the sum of the side instead of the player's own share.
        if (Type is UiMailType.BattleReport or UiMailType.MonsterReport
            || ReportData.GetSummaryType(ReportId) == Shr.ReportSummary.ReportSummary_ALLIANCE_BUILDING_INVADED)
            return -(m_isForSide
                ? ReportData.GetLostPower(ReportId, attacker: ReportData.IsAttacker(ReportId, m_playerId))
                : ReportData.GetLostPower(ReportId, m_playerId));
        ReportData.GetPower(ReportId, m_playerId, out long own, out _);
        // If the report holds 0 for the reader himself, his current power is used. For other
        // players the 0 stays, and UpdateContent hides the line.
        return own != 0 || m_playerId != Data.PlayerDataProvider.GetId() ? own : Data.PlayerDataProvider.GetPower();
    }
}
