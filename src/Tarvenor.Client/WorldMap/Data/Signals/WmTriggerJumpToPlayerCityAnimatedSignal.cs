namespace Tarvenor.WorldMap.Data;

/// Asks to glide to the player's city.
public sealed class WmTriggerJumpToPlayerCityAnimatedSignal : Signal;
