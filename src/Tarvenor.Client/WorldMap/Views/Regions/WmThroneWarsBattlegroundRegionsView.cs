using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// The battleground around the throne.
public sealed class WmThroneWarsBattlegroundRegionsView : IWmRegionView
{
    static readonly Color s_battleGroundColor = Theme.OnMap(Relation.Own);

    [Inject] public WmThroneWarsLocationRegionsModel ThroneWarsLocationRegionsModel { get; set; }
    [Inject] public WmThroneWarsLocationRegionsChangedSignal ThroneWarsLocationRegionsChangedSignal { get; set; }

    public BaseWmRegionsModel Model => ThroneWarsLocationRegionsModel;
    public Signal GetRegionChangeSignal() => ThroneWarsLocationRegionsChangedSignal;
    public Color GetBorderColor(int ownerId) => s_battleGroundColor;
}
