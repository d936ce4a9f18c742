/*
 * Pushes what a watchtower has found through IWatchtowerService and checks under which kind
 * WatchtowerModel files it. A push replaces only the kinds it contains, so the monster outlasts
 * the second push, but an empty one clears both kinds.
 */
using Tarvenor.Core;
using Tarvenor.Model.Watchtowers;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Client.Tests.Model;

public sealed class WatchtowerTests : IDisposable
{
    readonly FeatureRig _rig = new();

    WatchtowerModel Model => _rig.Get<WatchtowerModel>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Targets_are_kept_by_kind_until_the_tower_sees_nothing()
    {
        Push(new Resp.Proposition { placeableType = PlaceableType_MONSTER, typeId = "MONSTER_SIEGE_MONKEY", coordinates = new() { x = 4, y = 5 } });
        // Both results count as FarmingGround and keep their order. The secondaryTypeId is read by
        // type: for an alliance building it is the state, for a field "last_apostate" sets a flag.
        Push(new Resp.Proposition { placeableType = PlaceableType_ALLIANCE_BUILDING, typeId = "GOLD", secondaryTypeId = "ACTIVE" },
            new Resp.Proposition { placeableType = PlaceableType_FARMINGGROUND, typeId = "FOOD", secondaryTypeId = "last_apostate" });

        Assert.Equal((1, 2), (Model.GetCount(WmEntityType.Monster), Model.GetCount(WmEntityType.FarmingGround)));
        Assert.True(Model.GetEntry(WmEntityType.FarmingGround, 0, out var mine));
        Assert.Equal((AllianceBuildingType.GoldMine, "ACTIVE"), (mine.allianceBuildingType, mine.allianceBuildingState));
        Assert.True(Model.GetEntry(WmEntityType.FarmingGround, 1, out var field));
        Assert.True(field.lastApostate);
        // Past the last entry the lookup returns false but still fills the result, with a
        // coordinate marked as invalid.
        Assert.False(Model.GetEntry(WmEntityType.Monster, 1, out var none));
        Assert.Equal(IntVector2.s_invalid, none.coordinate);

        Push();
        Assert.Equal((0, 0), (Model.GetCount(WmEntityType.Monster), Model.GetCount(WmEntityType.FarmingGround)));
    }

    /// <summary>
    /// Called without arguments it sends an empty list, not null.
    /// </summary>
    void Push(params List<Resp.Proposition> results) => _rig.Push<IWatchtowerService>(new Resp.Propositions { results = results });
}
