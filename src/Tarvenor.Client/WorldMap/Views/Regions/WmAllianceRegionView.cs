using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Views;

/// <summary>The territories of alliances: the player's own in the colour of allies, all others in that of enemies.</summary>
public sealed class WmAllianceRegionView : IWmRegionView
{
    static readonly Color s_colorAlly = Theme.OnMap(Relation.Ally), s_colorEnemy = Theme.OnMap(Relation.Hostile);

    [Inject] public WmAllianceRegionsModel AllianceRegionsModel { get; set; }
    [Inject] public WmAllianceRegionsChangedSignal AllianceRegionsChangedSignal { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public BaseWmRegionsModel Model => AllianceRegionsModel;
    public Signal GetRegionChangeSignal() => AllianceRegionsChangedSignal;
    public Color GetBorderColor(int ownerId) => ownerId == PlayerDataProvider.GetAllianceId() ? s_colorAlly : s_colorEnemy;
}
