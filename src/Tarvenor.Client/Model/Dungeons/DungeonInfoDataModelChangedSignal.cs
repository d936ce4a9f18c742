namespace Tarvenor.Model.Dungeons;

/// What is known of the dungeons changed.
public sealed class DungeonInfoDataModelChangedSignal : Signal;
