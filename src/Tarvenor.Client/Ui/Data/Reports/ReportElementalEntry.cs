namespace Tarvenor.Ui.Data.Reports;

/// What an element did for one side of a battle.
public record struct ReportElementalEntry(UiGuardianElementalType type, bool attacker, long protectionValue, long damageValue);
