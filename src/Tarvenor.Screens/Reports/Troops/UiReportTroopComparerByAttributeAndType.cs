using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Groups troops by attribute and by outcome, such as wounded infantry.</summary>
public sealed class UiReportTroopComparerByAttributeAndType : UiReportTroopComparer
{
    public override bool Equals(ReportTroop x, ReportTroop y) => (x.attribute, x.type) == (y.attribute, y.type);
    public override int GetHashCode(ReportTroop troop) => (int)troop.attribute | (int)troop.type << 16;
}
