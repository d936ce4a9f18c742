using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Reports;

/// <summary>A shrine that appeared where a monster was killed.</summary>
public record struct ReportShrine(UiResourceType resourceType, string monsterType, int level, IntVector2 location);
