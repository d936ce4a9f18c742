/*
 * Checks where an alliance may place a building and how the search finds the nearest allowed
 * place. The first test fills the player, territory and battleground models of a MapDataRig and
 * asks the registered validator. The second needs no map data, because Rule replaces the validator
 * with a condition on the area.
 */
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Players;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Geometry;
using Tarvenor.WorldMap.Placements;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingCategory;

namespace Tarvenor.Client.Tests.WorldMap.Data;

public sealed class BuildingPlacementTests : IDisposable
{
    const int OWN = 5, OTHER = 6;

    readonly MapDataRig _map = new();

    public void Dispose() => _map.Dispose();

    /// <summary>The player's own territory covers x from 10 to 14, and another one x from 15 to 19. A battleground begins at 30.</summary>
    [Theory]
    [InlineData(Resources, 11, true)]
    [InlineData(Resources, 13, true)]
    [InlineData(Resources, 9, false)]           // half outside the territory
    [InlineData(Citadel, 9, true)]
    [InlineData(Citadel, 14, false)]            // half in the territory of another alliance
    [InlineData(Citadel, 20, true)]
    [InlineData(Citadel, 29, false)]
    public void Territories_decide_where_an_alliance_may_build(AllianceBuildingCategory category, int x, bool isAllowed)
    {
        // Ownership is decided by comparing alliance ids, so the player's alliance must be known
        // before the validator is asked.
        _map.Get<PlayerModel>().Update(new() { id = 1, alliance = new() { id = OWN } });
        _map.Model.AllianceRegionsModel.SetAllianceBuildings([Building(1, OWN, 10), Building(2, OTHER, 15)], clear: true);
        _map.Get<WmThroneWarsLocationRegionsModel>().SetThroneWarsLocationBuildings(
            [new() { id = 3, battlegroundLowerLeftCoordinate = MapDataRig.At(30, 0), battlegroundUpperRightCoordinate = MapDataRig.At(50, 30) }], clear: true);

        // The area reaches from x to x + 1 with both edges counted: at 14 it touches the foreign
        // territory at 15, and at 29 the battleground at 30.
        Assert.Equal(isAllowed, _map.Get<IPlaceBuildingValidator>().Validate(category, new(x, 10, 1, 1)));
    }

    [Fact]
    public void The_search_prefers_the_nearest_place_and_gives_up_after_20_rings()
    {
        // From y 100, the place at 103 is three steps away and the one at 96 four, so 103 wins. A
        // place 20 steps away is no longer found, and the search returns its start, even though
        // the rule forbids it.
        var start = new IntVector2(100, 100);
        Assert.Equal(new(100, 103), NearestPlaceSearch.Find(new Rule(area => area.Y >= 103 || area.Y <= 96), start, new(2, 2), Citadel));
        Assert.Equal(start, NearestPlaceSearch.Find(new Rule(area => area.Y >= 120), start, new(2, 2), Citadel));
    }

    static Resp.MapAllianceBuilding Building(long id, int alliance, int x) => new()
    {
        id = id,
        allianceInfo = new() { id = alliance },
        territories = [new() { lowerLeftCoordinate = MapDataRig.At(x, 0), upperRightCoordinate = MapDataRig.At(x + 4, 30), order = id }],
    };

    sealed class Rule(Func<WmRect, bool> allows) : IPlaceBuildingValidator
    {
        public bool Validate(AllianceBuildingCategory buildingCategory, WmRect buildingPosition) => allows(buildingPosition);
    }
}
