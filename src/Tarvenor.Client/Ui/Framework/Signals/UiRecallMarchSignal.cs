using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Signals;

/// The player calls home the army that gathers here.
public sealed class UiRecallMarchSignal : Signal<MapDataFarmingGround>;
