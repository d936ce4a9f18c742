namespace Tarvenor.WorldMap.Data;

/// Asks to glide to the player's city and select it.
public sealed class WmTriggerJumpAndSelectPlayerCityAnimatedSignal : Signal;
