using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// Adds up all numbers of infantry, cavalry and so on.
public sealed class UiReportTroopComparerByAttribute : UiReportTroopComparer
{
    public override bool Equals(ReportTroop x, ReportTroop y) => x.attribute == y.attribute;
    public override int GetHashCode(ReportTroop troop) => (int)troop.attribute;
}
