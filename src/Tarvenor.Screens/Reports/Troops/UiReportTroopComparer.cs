using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Base class for comparers that determine which troops of a report are added up.</summary>
public abstract class UiReportTroopComparer : IEqualityComparer<ReportTroop>
{
    public abstract bool Equals(ReportTroop x, ReportTroop y);
    public abstract int GetHashCode(ReportTroop troop);
}
