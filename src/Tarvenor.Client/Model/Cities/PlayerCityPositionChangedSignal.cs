using Tarvenor.Core;

namespace Tarvenor.Model.Cities;

/// The player's city stands elsewhere on the map.
public sealed class PlayerCityPositionChangedSignal : Signal<IntVector2>;
