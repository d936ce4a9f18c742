namespace Tarvenor.Ui.Data.Reports;

/// A monster that was fought.
public record struct ReportMonster(string type, int level, int evolution, bool isDead, float causedDamage, float criticalHit);
