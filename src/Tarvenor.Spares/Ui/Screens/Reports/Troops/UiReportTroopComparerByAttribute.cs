/*
 * Treats troops with the same attribute as equal; the hash uses that field too, so equal troops
 * hash alike.
 */
using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Groups troops by attribute, such as infantry.</summary>
public sealed class UiReportTroopComparerByAttribute : UiReportTroopComparer
{
    public override bool Equals(ReportTroop x, ReportTroop y) => x.attribute == y.attribute;
    public override int GetHashCode(ReportTroop troop) => (int)troop.attribute;
}
