namespace Tarvenor.Ui.Data.Reports;

/// <summary>A monster that was fought.</summary>
public record struct ReportMonster(string type, int level, int evolution, bool isDead, float causedDamage, float criticalHit);
