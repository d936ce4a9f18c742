/*
 * Keeps a chain of hunting jobs going for each alliance, whose id is the job's target. An active
 * player's Follow plans a hunt, and Hunt calls Follow again for the alliance's players. The chain
 * ends when none of them counts as playing.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Gifts;

/// <summary>Bots that kill beasts, so that the players of their alliance receive gifts. They pause when no player has been online for a day.</summary>
sealed class HuntingBots(World world, GiftBook gifts, AllianceBook alliances, MemberActivity activity, BotPopulation bots, StaticDataBook definitions)
    : IFollowUp
{
    const string JOB = "gift_hunt";
    const int SECONDS_BETWEEN_KILLS = 1800;

    public int Rank => 20;

    public void Follow(long player, PushQueue push)
    {
        if (alliances.MemberOf(player) is { } member && activity.IsPlaying(player)) world.PlanOnce(SECONDS_BETWEEN_KILLS, JOB, 0, $"{member.AllianceId}");
    }

    [Job(JOB)]
    void Hunt(JobRow job, PushQueue push)
    {
        var members = alliances.MembersOf(int.Parse(job.Target)).Select(member => member.Owner).ToLookup(alliances.IsBot);
        long[] hunters = [.. members[true]];
        // Ends the chain too, because nothing is planned again before this return.
        if (hunters.Length == 0) return;
        var dice = world.Dice();
        var hunter = bots.Find(hunters[dice.Next(hunters.Length)])!;
        var beasts = definitions.Data.monsterAttackLootByMonster;
        // The bot's palace level serves as the beast's level: 1 to 7 gives small gifts, 8 to 14
        // good ones, and 15 or more great ones.
        gifts.ShareKill(hunter.Id, beasts[dice.Next(beasts.Count)].monsterType, hunter.PalaceLevel, push);
        foreach (long player in members[false]) Follow(player, push);
    }
}
