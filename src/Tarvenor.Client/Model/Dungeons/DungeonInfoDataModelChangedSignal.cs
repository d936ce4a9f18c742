namespace Tarvenor.Model.Dungeons;

/// <summary>What is known of the dungeons changed.</summary>
public sealed class DungeonInfoDataModelChangedSignal : Signal;
