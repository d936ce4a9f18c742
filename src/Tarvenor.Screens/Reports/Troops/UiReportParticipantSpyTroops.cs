using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// What spies have seen of a city's troops. Often they know only the total.
public sealed class UiReportParticipantSpyTroops : UiReportParticipantTroops
{
    [Authored] public Text m_totalAmount;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_totalAmount.Value = ReportTexts.Fill("total_format", UiTextTools.FormatTroopAmount(PlayerViewModel.GetTroopAmount(TroopType)));
    }
}
