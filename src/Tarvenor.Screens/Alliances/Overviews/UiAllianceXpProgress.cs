using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Alliances.Overviews;

/// <summary>How much experience the player's alliance has on the way to its next level.</summary>
public sealed class UiAllianceXpProgress : UiServerDrivenView
{
    [Authored] public BarPart m_xpProgress;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int alliance = Data.PlayerDataProvider.GetAllianceId(), next = Data.AllianceDataProvider.GetAllianceLevel(alliance) + 1;
        long experience = Data.AllianceDataProvider.GetAllianceXp(alliance);
        long? needed = next > Data.StartupDataModel.GetAllianceMaxLevel() ? null : Data.StartupDataModel.GetAllianceLevelData(next)?.experienceForLevel;
        m_xpProgress.Value = GetProgress(experience, needed);
        m_xpProgress.Caption!.Value = needed is { } total
            ? UiTextTools.Fill("base.alliances.experience_to_go", UiTextTools.FormatResourceValue(Math.Max(0, total - experience)), next) : "";
    }

    /// <summary>Both values are totals since the alliance was created. The highest level has no next one.</summary>
    public static float GetProgress(long experience, long? needed) => needed is { } total and > 0 ? Maths.Clamp01(experience / (float)total) : 1;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceData | UiLogicEventType.AllianceDetailData);
    }
}
