using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The forces of one side in a fight, and their losses.</summary>
public sealed class UiReportPartyArmyStats : UiReportView
{
    const string NOTHING = "-";

    [Inject] public UiReportViewModel ViewModel { get; set; }

    /// <summary>The side that is shown. Set it before the report.</summary>
    [Authored] public bool m_attacker;
    /// <summary>The number of killed troops in a battle, or the power in a hunt.</summary>
    [Authored] public UiReportTextEntry m_winningConditionValue;
    /// <summary>The side's share of the strength on both sides, in percent.</summary>
    [Authored] public UiReportTextEntry m_victoryPoints;
    [Authored] public UiReportTextEntry m_battleMemberCount, m_kills, m_troopsTotal, m_troopsDead, m_troopsInjured, m_troopsSurvived, m_troopsCreatedUndeads,
        m_troopsLost;
    /// <summary>Hidden for beasts, and for enemies that no survivor has reported on.</summary>
    [Authored] public SceneObject m_armyValueContainer;

    bool IsHunt => Type == UiMailType.MonsterReport;

    public void Initialize(long reportId, bool attacker)
    {
        m_attacker = attacker;
        ReportId = reportId;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isUnknown = !ReportData.HasSurvivors(ReportId) && m_attacker != ReportData.IsAttackReport(ReportId);
        bool isBeast = IsHunt && !m_attacker;
        m_armyValueContainer.SetActive(!isUnknown && !isBeast);
        int lost = GetLost(m_attacker);
        string lostText = lost > 0 ? $"-{UiTextTools.FormatTroopAmount(lost)}" : isUnknown ? NOTHING : UiTextTools.FormatTroopAmount(0);
        m_troopsLost.SceneObject.SetActive(IsHunt);
        m_troopsLost.SetHeadline(UiTextTools.Localize("base.player_profile.TROOPS_LOST"));
        m_troopsLost.SetValue(lostText);
        ShowWinningCondition(lostText);
        if (m_armyValueContainer.ActiveSelf) ShowNumbers();
    }

    int GetLost(bool attacker) => ViewModel.GetTroopAmount(attacker, ReportTroopType.Killed) + ViewModel.GetTroopAmount(attacker, ReportTroopType.Injured);

    string Format(ReportTroopType type) => UiTextTools.FormatTroopAmount(ViewModel.GetTroopAmount(m_attacker, type));

    void ShowWinningCondition(string lost)
    {
        if (!IsHunt)
        {
            m_winningConditionValue.SetHeadline(UiTextTools.Localize("base.player_profile.TROOPS_LOST"));
            m_winningConditionValue.SetValue(lost);
            return;
        }
        m_winningConditionValue.SetHeadlineKey(m_attacker ? "march_power" : "monster_power");
        ReportData.GetPower(ReportId, m_attacker ? ReportData.GetLeaderId(ReportId, attacker: true) : -1, out long power, out _);
        m_winningConditionValue.SetValue(power, asIncrement: false);
    }

    void ShowNumbers()
    {
        int raised = ViewModel.GetTroopAmount(m_attacker, ReportTroopType.Raised);
        m_victoryPoints.SetValue(ReportData.GetDominanceValue(ReportId, m_attacker));
        m_battleMemberCount.SetValue(ReportData.GetLeaderId(ReportId, m_attacker) > 0 ? ReportData.GetPlayerCount(ReportId, m_attacker) : 0);
        m_kills.SetValue(UiTextTools.FormatTroopAmount(GetLost(!m_attacker)));
        m_troopsTotal.SetValue(Format(ReportTroopType.Total));
        m_troopsDead.SetValue(Format(ReportTroopType.Killed));
        m_troopsInjured.SetValue(Format(ReportTroopType.Injured));
        m_troopsSurvived.SetValue(Format(ReportTroopType.Survived));
        m_troopsCreatedUndeads.SetValue(raised > 0 ? $"+{UiTextTools.FormatTroopAmount(raised)}" : UiTextTools.FormatTroopAmount(0));
        // Rows whose value is the same in nearly every report are hidden, on both sides alike.
        m_battleMemberCount.SceneObject.SetActive(ReportData.IsRally(ReportId) || ReportData.GetPlayerCount(ReportId, attackers: false) > 1);
        m_troopsCreatedUndeads.SceneObject.SetActive(raised > 0 || ViewModel.GetTroopAmount(!m_attacker, ReportTroopType.Raised) > 0);
        // Both tell of the enemy, too.
        bool knowsEnemy = !IsHunt && ReportData.HasSurvivors(ReportId);
        m_kills.SceneObject.SetActive(knowsEnemy);
        m_victoryPoints.SceneObject.SetActive(knowsEnemy);
    }
}
