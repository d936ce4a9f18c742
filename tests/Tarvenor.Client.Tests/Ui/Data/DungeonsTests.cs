/*
 * Checks that a selected dungeon reports its apostates while its expiry lies after the server time
 * of 1000, and reports 0 as soon as the two are equal.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Model.Dungeons;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Client.Tests.Ui.Data;

public sealed class DungeonsTests
{
    [Theory]
    [InlineData(1001, 2)]
    [InlineData(1000, 0)]
    public void Apostates_are_counted_until_the_dungeon_closes(long expiresAt, int expected)
    {
        using var rig = new FeatureRig(serverTime: 1000);
        rig.Get<WmDungeonDataModel>().Refresh(
            new(30, 40, 1, 1), new() { dungeons = [new() { id = 5, coordinates = new() { x = 30, y = 40 }, expiresAt = expiresAt }] }, false);
        rig.Get<DungeonInfoDataModel>().UpdateDungeonInfo(new() { id = 5, apostates = [new() { id = 8 }, new() { id = 9 }] });
        // GetApostateCount takes no id, so the dungeon has to be selected first, at the
        // coordinates that Refresh was given for it.
        rig.Get<IUiSelectionModel>().UpdateSelectedCoordinates(new(30, 40), WmEntityType.Dungeon);
        Assert.Equal(expected, rig.Get<IDungeonDataProvider>().GetApostateCount());
    }
}
