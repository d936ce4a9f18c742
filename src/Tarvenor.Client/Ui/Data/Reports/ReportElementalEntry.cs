namespace Tarvenor.Ui.Data.Reports;

/// <summary>What an element did for one side of a battle.</summary>
public record struct ReportElementalEntry(UiGuardianElementalType type, bool attacker, long protectionValue, long damageValue);
