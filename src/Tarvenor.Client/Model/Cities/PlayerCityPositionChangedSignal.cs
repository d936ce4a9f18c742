using Tarvenor.Core;

namespace Tarvenor.Model.Cities;

/// The player's city has moved to another position on the map.
public sealed class PlayerCityPositionChangedSignal : Signal<IntVector2>;
