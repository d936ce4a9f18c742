using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Reports;

/// A shrine that appeared where a monster was killed.
public record struct ReportShrine(UiResourceType resourceType, string monsterType, int level, IntVector2 location);
