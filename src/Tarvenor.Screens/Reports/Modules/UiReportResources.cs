/*
 * Shows the loot section of a report, with a headline, a list of resources or rewards, a subline
 * for rallies and the shrine as a proposed target. SetType chooses the headline through
 * GetHeadlineKey and passes the loot type and the sign on to the list, while UpdateContent fills
 * the subline and the shrine. SetType reads the report through ReportId, which therefore has to be
 * set before the call.
 */
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Reports.Modules;

/// <summary>What the reader has won, found or lost, and the shrine that a beast has left behind.</summary>
public sealed class UiReportResources : UiReportView
{
    [Authored] public SceneObject m_resourcesContainer;
    [Authored] public Text m_headlineText;
    /// <summary>The share of a reader who has taken part in a rally. Its victims have none.</summary>
    [Authored] public Text m_subline;
    [Authored] public UiReportResourceList m_reportResources;
    [Authored] public SceneObject m_shrineContainer;
    [Authored] public UiAffairsProposedTargetsListEntry m_shrineInfo;

    public void SetType(LootType type)
    {
        string headline = GetHeadlineKey(Type, type, ReportData.IsAttackReport(ReportId), HasOnlyResources());
        m_headlineText.Value = ReportTexts.Get(headline);
        m_resourcesContainer.SetActive(type != LootType.None);
        // The sign follows from the headline key, so only a battle report that is no attack
        // report, with loot other than LootType.Resource, is shown as a loss.
        m_reportResources.SetType(type, negative: headline == "LOST_RESOURCES");
        m_reportResources.ReportId = ReportId;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_subline.SceneObject.SetActive(ReportData.IsRally(ReportId) && ReportData.IsAttackReport(ReportId));
        m_subline.Value = ReportTexts.Fill("rallyattack_rewards_subline", ReportData.GetPowerPercent(ReportId));
        bool hasShrine = ReportData.GetShrineInformation(ReportId, out var shrine);
        m_shrineContainer.SetActive(hasShrine);
        if (hasShrine)
            m_shrineInfo.Initialize(WmEntityType.FarmingGround, new()
            {
                coordinate = shrine.location,
                farmingGroundType = shrine.resourceType,
                monsterType = shrine.monsterType,
                level = shrine.level,
            });
    }

    /// <summary>
    /// The arms are tried in order, so the second one for BattleReport sees only reports with
    /// isAttack false.
    /// </summary>
    public static string GetHeadlineKey(UiMailType type, LootType loot, bool isAttack, bool hasOnlyResources) => type switch
    {
        UiMailType.FarmingReport => "COLLECTED_RESOURCES",
        UiMailType.BattleReport when isAttack => "LOOTED_RESOURCES",
        UiMailType.BattleReport => loot == LootType.Resource ? "CREATED_FROM_CASUALTIES" : "LOST_RESOURCES",
        UiMailType.MonsterReport or UiMailType.MonsterFirstKillReport => hasOnlyResources ? "LOOTED_RESOURCES" : "LOOTED_ITEMS",
        UiMailType.SpyReport => "CITY_RESOURCES",
        UiMailType.TradeReport or UiMailType.RewardReport => loot == LootType.Resource ? "RECEIVED_RESOURCES" : "RECEIVED_ITEMS",
        _ => "UNKOWN",
    };

    /// <summary>
    /// An empty list gives false, so a monster report without rewards is headed LOOTED_ITEMS. The
    /// first reward that is no resource, or cannot be read, ends the loop with false.
    /// </summary>
    bool HasOnlyResources()
    {
        int count = ReportData.GetRewardTypeCount(ReportId);
        for (int i = 0; i < count; i++)
            if (!ReportData.GetReward(ReportId, i, out string? category, out _, out _) || !UiEnumHelper.IsResourceReward(category ?? "")) return false;
        return count > 0;
    }
}
