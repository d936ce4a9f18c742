/*
 * Checks which buttons ResearchButtonsRule.For offers for a state, for an alliance or a single
 * player, and with or without enough resources.
 */
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Screens.Temples;
using static Tarvenor.Ui.Data.Powers.DivinePowerState;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class ResearchButtonsTests
{
    /// <summary>
    /// Missing resources replace Research by BuyResources, but the alliance row keeps Research. If
    /// level and dependency both lock a power, only UpgradeBuilding is offered, and an alliance
    /// locked by level gets no button.
    /// </summary>
    [Theory]
    [InlineData(CanStartResearch | CanInstantResearch, false, true, ResearchButtons.Instant | ResearchButtons.Research)]
    [InlineData(CanStartResearch | CanInstantResearch, false, false, ResearchButtons.Instant | ResearchButtons.BuyResources)]
    [InlineData(CanStartResearch, true, false, ResearchButtons.Research)]
    [InlineData(OtherInResearch | CanInstantResearch, false, true, ResearchButtons.Instant | ResearchButtons.JumpToDivinePower)]
    [InlineData(LockedByDependency, false, true, ResearchButtons.JumpToDivinePower)]
    [InlineData(LockedByLevel | LockedByDependency, false, true, ResearchButtons.UpgradeBuilding)]
    [InlineData(LockedByLevel, true, true, ResearchButtons.None)]
    [InlineData(InResearch, false, true, ResearchButtons.None)]
    [InlineData(Finished, false, true, ResearchButtons.None)]
    public void State_decides_the_buttons(DivinePowerState state, bool isAlliance, bool isAffordable, ResearchButtons expected) =>
        Assert.Equal(expected, ResearchButtonsRule.For(state, isAlliance, isAffordable));
}
