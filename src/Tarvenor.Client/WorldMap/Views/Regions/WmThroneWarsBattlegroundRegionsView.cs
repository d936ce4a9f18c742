using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// The battleground around the throne.
public sealed class WmThroneWarsBattlegroundRegionsView : IWmRegionView
{
    static readonly Color s_battleGroundColor = Theme.OnMap(Relation.Own);

    [Inject] public WmThroneWarsLocationRegionsModel ThroneWarsLocationRegionsModel { get; set; }
    [Inject] public WmThroneWarsLocationRegionsChangedSignal ThroneWarsLocationRegionsChangedSignal { get; set; }

    public Signal GetRegionChangeSignal() => ThroneWarsLocationRegionsChangedSignal;

    public WmRegionTexel? GetTexel(int x, int y) =>
        ThroneWarsLocationRegionsModel.GetRegionAtCoordinate(x, y) is { } region ? new(region.m_objectWithRegion.OwnerId, s_battleGroundColor) : null;
}
