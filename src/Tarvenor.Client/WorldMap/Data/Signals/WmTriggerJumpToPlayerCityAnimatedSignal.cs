namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to glide to the player's city.</summary>
public sealed class WmTriggerJumpToPlayerCityAnimatedSignal : Signal;
