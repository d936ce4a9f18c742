using Tarvenor.Core;

namespace Tarvenor.Model.Cities;

/// <summary>The player's city has moved to another position on the map.</summary>
public sealed class PlayerCityPositionChangedSignal : Signal<IntVector2>;
