using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Framework.Signals;

/// <summary>The player calls home the army that gathers here.</summary>
public sealed class UiRecallMarchSignal : Signal<MapDataFarmingGround>;
