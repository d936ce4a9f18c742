/*
 * Checks the two comparisons that order the world lists, by sorting the same entries with each.
 */
using Tarvenor.Ui.Screens.Worlds;
using static Tarvenor.Frame.WorldSelection.WorldSelectionModel;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class WorldSelectionTests
{
    [Fact]
    public void The_largest_city_and_recommended_worlds_come_first_and_numbers_decide_between_equals()
    {
        List<WorldEntry> worlds =
        [
            new() { worldNumericId = 1, isDisabled = true }, new() { worldNumericId = 9, palaceLevel = 3, power = 10 },
            new() { worldNumericId = 4, palaceLevel = 3, power = 10, isRecommended = true }, new() { worldNumericId = 7, palaceLevel = 2, power = 500 },
            new() { worldNumericId = 5, palaceLevel = 3, power = 11 },
        ];
        // 5 leads with power 11 at palace level 3. 4 and 9 tie on both values, 7 has the lower
        // palace level in spite of its power, and the disabled 1 is last.
        worlds.Sort(UiWorldSelectionDialog.WorldEntriesComparison);
        Assert.Equal([5, 4, 9, 7, 1], worlds.Select(world => world.worldNumericId));
        worlds.Sort(UiNewWorldSelectionDialog.WorldEntriesComparison);
        // Here cities do not count: the recommended 4 leads and the rest go by number, even the
        // disabled 1.
        Assert.Equal([4, 1, 5, 7, 9], worlds.Select(world => world.worldNumericId));
    }
}
