namespace Tarvenor.Ui.Data.Reports;

/// <summary>What lists show of a report before it is opened.</summary>
/// <param name="resourceType">What was gathered.</param>
/// <param name="shrineSpawned">A dead beast has become a shrine.</param>
/// <param name="collectedGuardianMaterial">What the beast has left for a guardian of its kind.</param>
public record struct ReportHeaderInfo(
    WmEntityType locationType, string? guardianType, AllianceBuildingType allianceBuildingType,
    UiResourceType resourceType = UiResourceType.Invalid, long resourceAmount = 0, bool shrineSpawned = false,
    UiResourceType collectedGuardianMaterial = UiResourceType.Invalid);
