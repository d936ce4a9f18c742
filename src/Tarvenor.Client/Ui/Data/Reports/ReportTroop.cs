namespace Tarvenor.Ui.Data.Reports;

/// <summary>Troops of one kind in a report. `INVALID` if the report hides the kind.</summary>
public record struct ReportTroop(UiTroopId id, ReportTroopType type, UiTroopAttribute attribute, int amount, long power);
