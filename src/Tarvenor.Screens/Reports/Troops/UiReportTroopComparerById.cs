/*
 * Treats troops with the same id as equal whatever their type, so all outcomes of a kind fall
 * together.
 */
using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Groups troops by kind.</summary>
public sealed class UiReportTroopComparerById : UiReportTroopComparer
{
    public override bool Equals(ReportTroop x, ReportTroop y) => x.id == y.id;
    public override int GetHashCode(ReportTroop troop) => (int)troop.id;
}
