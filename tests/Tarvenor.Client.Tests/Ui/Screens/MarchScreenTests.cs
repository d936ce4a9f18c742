/*
 * Checks rules behind the march and watchtower screens by calling static methods on plain values,
 * with no scene or dialog. The march rules are given a type, a status or an id, and the target
 * filter gets entries built from short texts.
 */
using Tarvenor.Model.Watchtowers;
using Tarvenor.Ui.Screens.Marches;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Vocabulary;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Ui.Screens.Marches.MarchActions;
using static Tarvenor.Vocabulary.UiMarchStatus;
using static Tarvenor.Vocabulary.UiMarchType;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class MarchScreenTests
{
    /// <summary>
    /// More and GoTo are added to each expectation, so the rows name only what differs. A rally
    /// support that is en route gains Recall only while the rally is waiting.
    /// </summary>
    [Theory]
    [InlineData(MonsterAttack, EnRoute, false, Boost | Recall)]
    [InlineData(Occupying, AtLocation, false, Recall)]
    [InlineData(RallyAttack, EnRoute, false, MarchActions.None)]
    [InlineData(RallySupport, EnRoute, true, Boost | Recall)]
    [InlineData(RallySupport, EnRoute, false, Boost)]
    [InlineData(Reinforcement, Stationed, false, Recall)]
    [InlineData(ReturningEspionage, UiMarchStatus.Returning, false, Boost)]
    public void Own_marches_offer_what_fits_them(UiMarchType type, UiMarchStatus status, bool isRallyWaiting, MarchActions expected) =>
        Assert.Equal(More | GoTo | expected, MarchActionRules.OfOwn(type, status, isRallyWaiting));

    [Fact]
    public void Marches_are_sorted_by_type_and_then_by_id()
    {
        // 39 is inserted last but must come before 40, so the order of insertion cannot produce
        // the expected list.
        var types = new Dictionary<long, WmMarchType>
        {
            [40] = WmMarchType.Farm, [41] = WmMarchType.Trade, [50] = WmMarchType.Garrison, [60] = WmMarchType.ReturningGuardian, [39] = WmMarchType.Occupier,
        };
        List<long> ids = [.. types.Keys];
        MarchOrder.Sort(ids, id => MarchOrder.GetSortPrioForMyMarches(types[id]));
        Assert.Equal([60, 50, 41, 39, 40], ids);
    }

    /// <summary>
    /// A level of 0 lets levels 11, 10 and 9 through. It also drops the third A10, while a chosen
    /// level of 10 keeps all three in spite of mostPerLevel.
    /// </summary>
    [Theory]
    [InlineData(10, 0, "", "B11 A10 A10 B9")]
    [InlineData(10, 10, "", "A10 A10 A10")]
    [InlineData(10, 0, "B", "B11 B9 B9")]
    public void Beasts_about_as_strong_as_the_strongest_slain_one_are_proposed(int slain, int level, string kind, string expected)
    {
        // The first character becomes the monster type and the rest the level, so "B11" is type B
        // at level 11.
        string[] targets = ["A9", "B11", "A10", "A10", "A10", "C11", "B9", "B9"];
        var shown = TargetFilter.Filter(
            [.. targets.Select(target => new WatchtowerModel.WatchtowerEntry { monsterType = target[..1], level = int.Parse(target[1..]) })],
            WmEntityType.Monster, new(level, kind), slain, mostPerLevel: 2);
        Assert.Equal(expected, string.Join(' ', shown.Select(target => $"{target.monsterType}{target.level}")));
    }
}
