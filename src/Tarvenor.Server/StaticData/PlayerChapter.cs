/*
 * Fills the startup data with avatars, player titles, daily login rewards, VIP levels and the
 * login streak. Write projects the static tables through Title, Day and VipModifiers, and the
 * order of those tables carries meaning: the position of a gift is its day, and the position of a
 * title decides who rules. Lists are appended to, so Write should run once per data object.
 */
using Tarvenor.Rules.Tables;
using static Tarvenor.Proto.Shared.ModifierTarget;
using static Tarvenor.Proto.Shared.ResourceName;

namespace Tarvenor.Server.StaticData;

/// <summary>Portraits, titles, VIP levels and the daily login rewards.</summary>
static class PlayerChapter
{
    /// <summary>
    /// Avatars are known by number alone and get the ids 1 to 24.
    /// </summary>
    const int AVATARS = 24, VIP_LEVELS = 10;

    static readonly Growth s_vipPoints = new(100, 2);

    /// <summary>The bonus that each VIP level adds.</summary>
    static readonly (Shr.ModifierTarget Target, float PerLevel)[] s_vipBonuses =
        [
            (ModifierTarget_FOOD_PRODUCTION, 0.02f),
            (ModifierTarget_BRICK_PRODUCTION, 0.02f),
            (ModifierTarget_GOLD_PRODUCTION, 0.02f),
            (ModifierTarget_CONSTRUCTION_SPEED, 0.01f),
            (ModifierTarget_TRAIN_SPEED, 0.01f),
        ];

    /// <summary>Bonuses that increase by one at certain levels, and at each level after the last of them.</summary>
    static readonly (Shr.ModifierTarget Target, int[] Levels)[] s_vipUnlocks =
    [
        (ModifierTarget_HUNT_FILTER_BY_TYPE, [2]), (ModifierTarget_MARCH_PRESET, [3, 6]), (ModifierTarget_ALLIANCE_GIFT_MULTI_COLLECT, [4]),
        (ModifierTarget_MARCH_AMOUNT, [8]),
    ];

    /// <summary>The titles are text keys, without their common beginning. The first one belongs to the ruler.</summary>
    static readonly (string Title, Shr.ModifierTarget Target, float Factor)[] s_titles =
    [
        ("RULER", ModifierTarget_TROOP_FIELD_DAMAGE, 0.1f), ("BUILDER", ModifierTarget_CONSTRUCTION_SPEED, 0.1f),
        ("COMMANDER", ModifierTarget_MARCH_SIZE, 0.1f),
        ("HEALER", ModifierTarget_HEAL_TIME, 0.2f), ("HUNTER", ModifierTarget_STAMINA_RECOVERY_RATE, 0.2f),
        ("TREASURER", ModifierTarget_GOLD_PRODUCTION, 0.1f),
    ];

    /// <summary>The rewards of the seven days, for the first bracket.</summary>
    static readonly Gift[] s_daily =
    [
        Gift.Of(ResourceName_FOOD, 1_000), Gift.Of("ITEM_SPEEDUP_300", 3), Gift.Of(ResourceName_BRICK, 2_000), Gift.Of("ITEM_STAMINA_25"),
        Gift.Of(ResourceName_GOLD, 3_000), Gift.Of("ITEM_SPEEDUP_3600"), Gift.Of(ResourceName_ANKHS, 50),
    ];

    public static void Write(Resp.StaticStartupData data)
    {
        data.avatars.AddRange(Enumerable.Range(1, AVATARS).Select(id => new Shr.Avatar { id = id }));
        data.playerTitles.AddRange(s_titles.Select(Title));
        data.dailyLoginRewards.AddRange(s_daily.Select(Day));
        for (int level = 1; level <= VIP_LEVELS; level++)
        {
            data.vipLevelData.Add(new() { level = level, requiredPoints = (int)s_vipPoints.At(level) });
            data.vipBonusDataList.Add(new() { level = level, bonuses = [new() { modifiers = [.. VipModifiers(level)] }] });
        }
        // The streak rewards rise from 10 on the first day to 70 on the seventh, and hold only an
        // amount.
        data.vipLoginStreakRewards = new() { rewardsByDay = [.. Enumerable.Range(1, 7).Select(day => new Resp.Reward { amount = 10 * day })] };
    }

    /// <summary>
    /// Gives the total bonuses of a level, not what it adds to the level before: at level 5 food
    /// production has a factor of 0.1. An unlock counts its thresholds reached so far, so march
    /// presets are absent at level 2, 1 from level 3, and 2 from level 6 up to the last level.
    /// Unlocks with a count of zero are left out.
    /// </summary>
    static IEnumerable<Resp.VipModifier> VipModifiers(int level) =>
    [
        .. s_vipBonuses.Select(bonus => new Resp.VipModifier { target = bonus.Target, values = new() { factor = bonus.PerLevel * level } }),
        .. from unlock in s_vipUnlocks
           let amount = unlock.Levels.Count(needed => needed <= level)
           where amount > 0
           select new Resp.VipModifier { target = unlock.Target, values = new() { summand = amount } },
    ];

    /// <summary>
    /// Select passes the position as the index, so only the first entry of s_titles becomes the
    /// ruler. Putting another title in front would hand over that role.
    /// </summary>
    static Resp.PlayerTitleData Title((string Title, Shr.ModifierTarget Target, float Factor) title, int index) => new()
    {
        title = $"base.thronewars.TITLE_{title.Title}",
        isRuler = index == 0,
        power = 1000,
        modifiers = [new() { target = title.Target, values = new() { factor = title.Factor } }],
    };

    /// <summary>
    /// Makes one reward per bracket, from 1 to Brackets.COUNT, by scaling the gift of that day, so
    /// the table needs a single gift for each day.
    /// </summary>
    static Resp.DailyLoginRewards Day(Gift gift) =>
        new() { bracketReward = [.. Enumerable.Range(1, Brackets.COUNT).Select(b => Brackets.Scale(gift, b).ToReward())] };
}
