namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to glide to the player's city and select it.</summary>
public sealed class WmTriggerJumpAndSelectPlayerCityAnimatedSignal : Signal;
