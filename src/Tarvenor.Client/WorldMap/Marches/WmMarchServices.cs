using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Data.Troops;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;

namespace Tarvenor.WorldMap.Marches;

/// What the drawn marches need of the map.
public sealed record WmMarchServices(
    WmSectorManagerModel Sectors, WmViewportModel Viewport, IWmMarchDataProvider Marches, IDynamicMapDataProvider Map,
    ITroopDataProvider Troops, IPoolMgr Pools, WmTroopsAttackingSignal TroopsAttacking);
