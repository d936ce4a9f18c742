namespace Tarvenor.Model.ScheduledEvents;

/// <summary>Which troops give the same points.</summary>
public readonly record struct TroopCategoryAndTier(UiTroopCategory category, int tier);
