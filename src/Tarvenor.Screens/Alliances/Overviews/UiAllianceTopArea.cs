using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// The head of an alliance's page: its values, its level, and who may join it.
public sealed class UiAllianceTopArea : UiAllianceValues
{
    [Authored] public Text m_joinMode;
    [Authored] public BarPart m_level;
    [Authored] public UiAllianceInfoEditIcon[] m_editIcons = [];
    [Authored] public UiAllianceLanguageEdit m_language;
    [Authored] public UiLeaderboardsLink m_leaderboardsLink;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_joinMode.Value = Localize(Provider.IsLocked(AllianceId) ? "join_mode_locked" : "join_mode_open");
        int level = Math.Max(Provider.GetAllianceLevel(AllianceId), 1);
        m_level.Caption!.Value = UiTextTools.Fill("base.label.level_x", level);
        m_level.Value = GetProgress(Provider.GetAllianceXp(AllianceId), Data.StartupDataModel.GetAllianceLevelData(level + 1)?.experienceForLevel);
    }

    /// Both are totals since the foundation. The highest level has no next one.
    public static float GetProgress(long experience, long? needed) => needed is { } total and > 0 ? Maths.Clamp01(experience / (float)total) : 1;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
    }

    protected override void OnAllianceIdChanged()
    {
        foreach (var icon in m_editIcons) icon.AllianceId = AllianceId;
        m_language.AllianceId = AllianceId;
        m_leaderboardsLink.SetTarget(UiLeaderboardContext.Alliance, UiLeaderboardType.ByPower, AllianceId);
        base.OnAllianceIdChanged();
    }
}
