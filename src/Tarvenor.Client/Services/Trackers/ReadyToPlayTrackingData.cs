namespace Tarvenor.Services.Trackers;

/// What the player has when the game becomes playable.
public readonly record struct ReadyToPlayTrackingData(int bricks, int food, int gold, long power, int premiumPoints, int upkeep, int worship, int x, int y);
