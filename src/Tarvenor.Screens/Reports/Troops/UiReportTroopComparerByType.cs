/*
 * Treats troops with the same outcome as equal, whatever their kind or attribute, and hashes by
 * that outcome alone.
 */
using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Groups troops by outcome.</summary>
public sealed class UiReportTroopComparerByType : UiReportTroopComparer
{
    public override bool Equals(ReportTroop x, ReportTroop y) => x.type == y.type;
    public override int GetHashCode(ReportTroop troop) => (int)troop.type;
}
