using Tarvenor.Core;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Follows the march with this id over the map. If the map does not show it, the tile is shown instead.</summary>
public sealed class UiGoToMarchSignal : Signal<long, IntVector2>;
