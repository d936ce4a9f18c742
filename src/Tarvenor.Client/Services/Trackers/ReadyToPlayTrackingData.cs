namespace Tarvenor.Services.Trackers;

/// <summary>The player's resources and position when the game becomes playable.</summary>
public readonly record struct ReadyToPlayTrackingData(int bricks, int food, int gold, long power, int premiumPoints, int upkeep, int worship, int x, int y);
