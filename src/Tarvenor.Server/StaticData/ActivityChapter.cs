/*
 * Fills the static data with the daily activities and the chests that their points unlock. Write
 * turns each row of s_activities into an activity type and each entry of s_thresholds into a
 * milestone. Every milestone lists its rewards for each palace level, and Rewards scales their
 * gold by the bracket of that level.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>The daily tasks: points for common actions, and five chests as rewards.</summary>
static class ActivityChapter
{
    /// <summary>The number of actions that earn points, the points, and their daily maximum.</summary>
    static readonly (string Type, int Actions, int Points, int Most)[] s_activities =
    [
        ("LOGIN", 1, 10, 10), ("BUILDINGS_UPGRADED", 1, 5, 20), ("GOLD_FARMED", 1_000, 2, 10), ("BRICK_FARMED", 1_000, 2, 10), ("FOOD_FARMED", 1_000, 2, 10),
        ("WORSHIP_FARMED", 100, 2, 10), ("ALLIANCE_HELP_GIVEN", 1, 1, 10), ("RESOURCES_TRADED", 1_000, 1, 5),
        ("MONSTERS_KILLED", 1, 5, 20), ("APOSTATES_KILLED", 1, 5, 10),
        ("TROOPS_TRAINED", 20, 5, 20), ("CEREMONIES_CLAIMED", 1, 5, 10), ("DIVINE_POWER_FINISHED", 1, 5, 10),
        ("TROOPS_HEALED", 20, 2, 10), ("VISITOR_CHEST_CLAIMED", 1, 5, 15),
        ("PURCHASED_IN_BAZAAR", 1, 5, 5), ("CHEST_OPENED", 1, 5, 10), ("BOOST_USED", 1, 5, 10), ("FORTIFICATIONS_BUILT", 10, 5, 10),
    ];
    /// <summary>
    /// The position gives the milestone's number, which is also part of the chest's item id, so a
    /// sixth threshold would ask for ITEM_CHEST_DAILY_6. The daily maxima of all activities add up
    /// to 215 points, so players can reach 140 without doing everything.
    /// </summary>
    static readonly int[] s_thresholds = [20, 40, 70, 100, 140];

    public static void Write(Resp.StaticStartupData data)
    {
        data.dailyPlayerActivityTypes.AddRange(s_activities.Select(a => new Resp.DailyPlayerActivityTypeData
        {
            activityType = a.Type,
            actionsForOneStep = a.Actions,
            pointsPerStep = a.Points,
            maximumPoints = a.Most,
        }));
        data.dailyPlayerActivityMilestones.AddRange(s_thresholds.Select((points, i) => new Resp.DailyPlayerActivityMilestoneData
        {
            milestone = i + 1,
            milestoneThreshold = points,
            milestoneRewards = [.. Enumerable.Range(1, BuildingTable.HIGHEST_LEVEL).Select(palace => Rewards(i + 1, palace))],
        }));
    }

    /// <summary>
    /// Only the gold depends on the palace level. Milestone 3 at palace level 7 is in bracket (7 -
    /// 1) / 5 + 1 = 2 and gives 500 * 3 * 2 = 3000 gold, along with one ITEM_CHEST_DAILY_3.
    /// </summary>
    static Resp.DailyPlayerActivityMilestoneRewardData Rewards(int milestone, int palaceLevel) => new()
    {
        palaceLevel = palaceLevel,
        rewards =
        [
            Gift.Of($"ITEM_CHEST_DAILY_{milestone}").ToReward(),
            Brackets.Scale(Gift.Of(ResourceName_GOLD, 500 * milestone), Brackets.Of(palaceLevel)).ToReward(),
        ],
    };
}
