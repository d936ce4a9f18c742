/*
 * Compares the modifiers of an old and a new piece of gear, given as short texts such as "Gold 5,
 * Food 3", and writes the changes as "Gold 5>7". An empty text stands for no piece.
 */
using System.Globalization;
using Tarvenor.Model.Gear;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests which bonuses change when a piece of gear is replaced.</summary>
public sealed class GearChangeTests
{
    /// <summary>
    /// Equal bonuses cancel out first, then the rest are paired by target. In the last row Gold 1
    /// cancels, 2 is paired with 4, and 6 has no partner left and starts from 0.
    /// </summary>
    [Theory]
    [InlineData("", "Gold 5, Food 3", "Gold 0>5, Food 0>3")]
    [InlineData("Gold 5, Food 3", "", "Gold 5>0, Food 3>0")]
    [InlineData("Gold 5, Food 3", "Food 3, Brick 2", "Gold 5>0, Brick 0>2")]
    [InlineData("Gold 5", "Gold 7", "Gold 5>7")]
    [InlineData("Gold 1, Gold 2", "Gold 1, Gold 4, Gold 6", "Gold 2>4, Gold 0>6")]     // in the original order, without duplicates
    public void Bonuses_are_compared_by_target(string old, string next, string changes) => Assert.Equal(changes, string.Join(", ",
        new UiGuardianGearChangeInfo(Piece(old), Piece(next)).GetChangedModifiers()
            .Select(change => $"{change.Target.ToString().Replace("Production", "")} {change.OldFactor}>{change.NewFactor}")));

    /// <summary>
    /// Both factors are 0, so the rise from 12 to 13 shows in the amounts alone.
    /// </summary>
    [Fact]
    public void An_absolute_bonus_is_compared_by_its_amount()
    {
        var change = new GuardianGearModifierChangeInfo(new(UiModifierTarget.MarchSize, 0, 12), new(UiModifierTarget.MarchSize, 0, 13));
        Assert.Equal((true, true), (change.IsAbsolute, change.IsPositive));
    }

    /// <summary>
    /// Appends the "Production" that the test strips from the result, and parses with the invariant
    /// culture so that the machine's locale has no influence.
    /// </summary>
    static GuardianGear? Piece(string bonuses) => bonuses == "" ? null : new(1, "", 0,
        [.. bonuses.Split(", ").Select(bonus => bonus.Split(' ')).Select(bonus =>
            new GuardianGearModifier(Enum.Parse<UiModifierTarget>($"{bonus[0]}Production"), float.Parse(bonus[1], CultureInfo.InvariantCulture), 0))],
        UiGuardianGearState.Unequipped);
}
