using Tarvenor.Ui.Data.Players;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Shows the territory that the building being placed would claim, as long as its place is being chosen.</summary>
public sealed class UpdateRegionModelBuildmodeDummy : Command
{
    [Inject] public WmBuildModeModel BuildModeModel { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }
    [Inject] public WmAllianceRegionsModel AllianceRegionsModel { get; set; }

    public override void Execute()
    {
        if (!BuildModeModel.IsActive) AllianceRegionsModel.BuildModeDummy = null;
        else AllianceRegionsModel.BuildModeDummy ??= new DummyBuilding(BuildModeModel, PlayerDataProvider.GetAllianceId());
        AllianceRegionsModel.RecalculateAllianceRegions();
    }

    /// <summary>The building being placed. Its territory follows it, and yields to every real one.</summary>
    sealed class DummyBuilding(WmBuildModeModel model, int ownerId) : IObjectWithRegion
    {
        public int OwnerId => ownerId;
        public Region[] Regions => [new(this, GetArea(), long.MaxValue, RegionType.Alliance)];

        WmRect GetArea()
        {
            var region = model.BuildingRegion;
            return new(model.BuildingPosition.x + region.X, model.BuildingPosition.y + region.Y, region.Width, region.Height);
        }
    }
}
