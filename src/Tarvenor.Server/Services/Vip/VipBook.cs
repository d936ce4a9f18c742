using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Vip;

/// <summary>The VIP levels, which depend on points and are permanent, and the VIP bonuses, which are active for a limited time.</summary>
sealed class VipBook(World world, PlayerBook players, StaticDataBook definitions) : IModifierSource
{
    const string JOB = "vip";

    public bool IsAtHighestLevel(long player) => players.VipLevel(players.Get(player)) == definitions.Data.vipLevelData.Max(level => level.level);

    public void AddPoints(long player, int points, PushQueue push)
    {
        players.Edit(player).VipPoints += points;
        push.Save(player, players.Info(player));
    }

    /// <summary>Raises a player without a VIP level to the first one, and activates the bonuses for a day.</summary>
    public void Welcome(long player, PushQueue push)
    {
        var row = players.Get(player);
        if (players.VipLevel(row) > 0) return;
        AddPoints(player, definitions.Data.vipLevelData[0].requiredPoints - row.VipPoints, push);
        Activate(player, DAY, push);
    }

    public void Activate(long player, long seconds, PushQueue push) =>
        SetActiveUntil(player, Math.Max(players.Get(player).VipUntil, world.Now) + seconds, push);

    public void SetActiveUntil(long player, long time, PushQueue push)
    {
        players.Edit(player).VipUntil = time;
        push.Save(player, players.Info(player));
        world.Unplan(JOB, player, "");
        if (time > world.Now) world.Plan(time, JOB, player, "");
    }

    /// <summary>Marks the player as changed, so that the follow-ups remove the bonuses.</summary>
    [Job(JOB)]
    void End(JobRow job, PushQueue push) => players.Edit(job.Player);

    public IEnumerable<IModifierSource.Grant> Grants(long player)
    {
        var row = players.Get(player);
        if (row.VipUntil <= world.Now) return [];
        int level = players.VipLevel(row);
        return definitions.Data.vipBonusDataList.Where(b => b.level == level).SelectMany(b => b.bonuses).SelectMany(b => b.modifiers)
            .Select(m => new IModifierSource.Grant(Shr.ModifierSource.ModifierSource_VIP, m.target, "", m.values!.factor, m.values.summand));
    }
}
