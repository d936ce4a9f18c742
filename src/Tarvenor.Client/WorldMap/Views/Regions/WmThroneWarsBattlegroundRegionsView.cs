/*
 * Supplies WmRegionView with the regions around the throne and their border colours. The owner id
 * tells the two kinds of ground apart: ReservedGround gets the hostile colour, any other id the
 * player's own.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>The battleground around the throne, and the ground in its middle that no city can use.</summary>
public sealed class WmThroneWarsBattlegroundRegionsView : IWmRegionView
{
    static readonly Color s_battleGroundColor = Theme.OnMap(Relation.Own), s_reservedColor = Theme.OnMap(Relation.Hostile);

    /// <summary>
    /// Filled by WmRegionView's PostConstruct, which creates no listener and reads no model before
    /// that.
    /// </summary>
    [Inject] public WmThroneWarsLocationRegionsModel ThroneWarsLocationRegionsModel { get; set; }
    [Inject] public WmThroneWarsLocationRegionsChangedSignal ThroneWarsLocationRegionsChangedSignal { get; set; }

    public BaseWmRegionsModel Model => ThroneWarsLocationRegionsModel;
    public Signal GetRegionChangeSignal() => ThroneWarsLocationRegionsChangedSignal;
    public Color GetBorderColor(int ownerId) => ownerId == WmThroneWarsLocationRegionsModel.ReservedGround ? s_reservedColor : s_battleGroundColor;
}
