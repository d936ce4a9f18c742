namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>The troops that spies have seen in a city. Often only their total is known.</summary>
public sealed class UiReportParticipantSpyTroops : UiReportParticipantTroops
{
    [Authored] public Text m_totalAmount;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_totalAmount.Value = ReportTexts.Fill("total_format", FormatTroops(PlayerViewModel.GetTroopAmount(TroopType), TroopType));
    }
}
