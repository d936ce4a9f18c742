using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The troops that spies have seen in a city. Often only their total is known.</summary>
public sealed class UiReportParticipantSpyTroops : UiReportParticipantTroops
{
    const int EXACT = 100;
    const string ABOUT = "~";

    [Authored] public Text m_totalAmount;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        string amount = UiTextTools.FormatTroopAmount(PlayerViewModel.GetTroopAmount(TroopType));
        m_totalAmount.Value = ReportTexts.Fill("total_format", ReportData.GetAccuracy(ReportId, TroopType) < EXACT ? ABOUT + amount : amount);
    }
}
