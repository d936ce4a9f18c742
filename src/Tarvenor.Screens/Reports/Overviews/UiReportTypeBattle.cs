using Tarvenor.Ui.Data.Reports;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Overviews;

/// <summary>The winner of a battle and of each of its phases.</summary>
public sealed class UiReportTypeBattle : UiReportOverview
{
    /// <summary>Styles the headline of a defeat.</summary>
    [Authored] public UiStyleSwitcher m_styleSwitcher;
    [Authored] public Text m_resultSiege, m_resultField;
    [Authored] public UiStyleSelector m_siegeStyle, m_fieldStyle;
    /// <summary>Hidden if there was no fight, or if the reader has no survivors, because then the phases are unknown.</summary>
    [Authored] public SceneObject m_battlePhases;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        bool isPositive = ReportData.IsPositiveReport(ReportId);
        m_battlePhases.SetActive(ReportData.HasSurvivors(ReportId) && !ReportData.WasUnguarded(ReportId));
        ReportData.GetBattlePhaseResult(ReportId, out var siege, out var field);
        Show(m_resultSiege, m_siegeStyle, siege);
        Show(m_resultField, m_fieldStyle, field);
        m_styleSwitcher.Disabled = !isPositive;
        m_headline.Value = ReportTexts.Get(isPositive ? "YOUWON" : "YOULOST");
    }

    public static UiStyleType GetStyle(BattlePhaseResult result) => result switch
    {
        BattlePhaseResult.Lost => UiStyleType.Disabled,
        BattlePhaseResult.Skipped => UiStyleType.Selected,
        _ => UiStyleType.Default,
    };

    static void Show(Text text, UiStyleSelector style, BattlePhaseResult result)
    {
        text.Value = UiTextTools.FormatBattlePhaseResult(result);
        style.SetType(GetStyle(result));
    }
}
