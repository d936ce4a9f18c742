using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Mails;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Explains by mail why troops, spies or goods return although their owner has not recalled them.
/// Mails are used because all reports about battles and spies require two sides.</summary>
sealed class NoFightLetters(World world, SystemMailBook mails, GuardianMessages people)
{
    /// <summary>For a target that has moved or left: a city, a gathering army, or the holder of a building.</summary>
    public void AddGone(MarchRow march, PushQueue push) => Add(march, "no_fight_subject", "no_fight_gone", push);

    public void AddShielded(MarchRow march, PushQueue push) => Add(march, "no_fight_subject", "no_fight_shielded", push);

    /// <summary>For reinforcements whose host has moved before they arrived.</summary>
    public void AddHostGone(MarchRow march, PushQueue push) => Add(march, "turned_back_subject", "no_fight_gone", push);

    /// <summary>For reinforcements that cannot stay, because their host moves or is no ally any more.</summary>
    public void AddNoHost(MarchRow march, PushQueue push) => Add(march, "turned_back_subject", "troops_no_host", push);

    /// <summary>For goods whose receiver has moved, or is no ally any more.</summary>
    public void AddUndelivered(MarchRow march, bool isForAlly, PushQueue push) =>
        Add(march, "turned_back_subject", isForAlly ? "goods_gone" : "goods_no_ally", push);

    /// <summary>The march does not count as arrived, because its owner would be told of a battle.</summary>
    void Add(MarchRow march, string subject, string reason, PushQueue push)
    {
        world.Table<MarchRow>().Edit(march).HasArrived = false;
        if (world.Table<PlayerRow>().Get(march.Owner) == null) return;
        var target = people.Info(march.TargetPlayer);
        // On the map, a building shows the alliance that holds it, but not its leader.
        string name = march.TargetType == Shr.TargetType.TargetType_ALLIANCE_BUILDING && target.alliance is { } holder ? holder.name : target.name;
        mails.Add(march.Owner, SystemMailBook.Letter($"base.mail.{subject}", $"base.mail.{reason}\u001F{name}", rewards: []), push);
    }
}
