/*
 * Keeps the outcomes of a troop kind apart by comparing both id and type.
 */
using Tarvenor.Ui.Data.Reports;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Groups troops by kind and outcome.</summary>
public sealed class UiReportTroopComparerByIdAndType : UiReportTroopComparer
{
    public override bool Equals(ReportTroop x, ReportTroop y) => (x.id, x.type) == (y.id, y.type);
    /// <summary>
    /// Id 5 with type 2 gives 131077. Equal hashes would do no harm, as `Equals` decides.
    /// </summary>
    public override int GetHashCode(ReportTroop troop) => (int)troop.id | (int)troop.type << 16;
}
