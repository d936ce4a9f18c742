using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Reports;

/// What lists show of a report before it is opened.
public record struct ReportHeaderInfo(WmEntityType locationType, string? guardianType, AllianceBuildingType allianceBuildingType);
