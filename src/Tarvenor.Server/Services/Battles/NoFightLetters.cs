using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Mails;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Battles;

/// <summary>Explains by mail why troops or spies return without having met their target.
/// Mails are used because all reports about battles and spies require two sides.</summary>
sealed class NoFightLetters(World world, SystemMailBook mails, GuardianMessages people)
{
    /// <summary>For a target that has moved or left: a city, or a gathering army.</summary>
    public void AddGone(MarchRow march, PushQueue push) => Add(march, "gone", push);

    public void AddShielded(MarchRow march, PushQueue push) => Add(march, "shielded", push);

    /// <summary>The march does not count as arrived, because its owner would be told of a battle.</summary>
    void Add(MarchRow march, string reason, PushQueue push)
    {
        world.Table<MarchRow>().Edit(march).HasArrived = false;
        if (world.Table<PlayerRow>().Get(march.Owner) == null) return;
        string victim = people.Info(march.TargetPlayer).name;
        mails.Add(march.Owner, SystemMailBook.Letter("base.mail.no_fight_subject", $"base.mail.no_fight_{reason}\u001F{victim}", rewards: []), push);
    }
}
