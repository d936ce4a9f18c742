using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Marches;

/// <summary>What the drawn marches need of the map.</summary>
public sealed record WmMarchServices(
    WmSectorManagerModel Sectors, WmViewportModel Viewport, IWmMarchDataProvider Marches, IDynamicMapDataProvider Map,
    ITroopDataProvider Troops, IPoolMgr Pools, WmTroopsAttackingSignal TroopsAttacking);
