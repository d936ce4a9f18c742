/*
 * Checks which buttons UpgradeButtonsRule.For leaves for a set of building restrictions. Whether
 * the requirement can be reached is passed as a function, and rows that omit it use true.
 */
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Vocabulary;
using static Tarvenor.Ui.Screens.Buildings.UpgradeButtons;
using static Tarvenor.Vocabulary.UiBuildingRestriction;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class UpgradeButtonsTests
{
    /// <summary>
    /// Restrictions have a precedence: TooManyTasksActive beats NotEnoughResources, an unmet
    /// building requirement also removes Instant, and MaxLevelReached removes everything.
    /// </summary>
    [Theory]
    [InlineData(UiBuildingRestriction.None, Instant | Buy)]
    [InlineData(NotEnoughResources, Instant | GoToInventory)]
    [InlineData(TooManyTasksActive, Instant | GoToRequirement)]
    [InlineData(NotEnoughResources | TooManyTasksActive, Instant | GoToRequirement)]
    [InlineData(BuildingRequirementNotReached, GoToRequirement)]
    [InlineData(BuildingRequirementNotReached | NotEnoughResources, GoToRequirement)]
    [InlineData(BuildingRequirementNotReached, UpgradeButtons.None, false)]
    [InlineData(PalaceLevelNotReached | IsLocked, UpgradeButtons.None, false)]
    [InlineData(MaxLevelReached | TooManyTasksActive, UpgradeButtons.None)]
    internal void Each_obstacle_leaves_the_ways_that_help(UiBuildingRestriction restriction, UpgradeButtons shown, bool canReachRequirement = true) =>
        Assert.Equal(shown, UpgradeButtonsRule.For(restriction, () => canReachRequirement));
}
