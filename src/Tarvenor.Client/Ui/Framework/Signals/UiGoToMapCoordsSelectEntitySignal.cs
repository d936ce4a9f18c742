using Tarvenor.Core;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>Leads the player to a tile of the world map and chooses what stands there.</summary>
public sealed class UiGoToMapCoordsSelectEntitySignal : Signal<IntVector2, WmEntityType>;
