using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// Says which troops of a report are added up to one number.
public abstract class UiReportTroopComparer : IEqualityComparer<ReportTroop>
{
    public abstract bool Equals(ReportTroop x, ReportTroop y);
    public abstract int GetHashCode(ReportTroop troop);
}
