namespace Tarvenor.Model.ScheduledEvents;

/// Which troops give the same points.
public readonly record struct TroopCategoryAndTier(UiTroopCategory category, int tier);
