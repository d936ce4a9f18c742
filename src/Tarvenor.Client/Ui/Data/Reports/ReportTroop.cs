namespace Tarvenor.Ui.Data.Reports;

/// Troops of one kind in a report. `INVALID` if the report hides the kind.
public record struct ReportTroop(UiTroopId id, ReportTroopType type, UiTroopAttribute attribute, int amount, long power);
