using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Mails;
using Tarvenor.Server.Services.Marches;

namespace Tarvenor.Server.Services.Battles;

/// Tells players why troops or spies whom they have sent against somebody come home without having met him.
/// These are mails, because all reports about battles and spies need two sides.
sealed class NoFightLetters(World world, SystemMailBook mails, GuardianMessages people)
{
    /// The city behind the target's coordinates is gone, or the army that gathered there has left.
    public void AddGone(MarchRow march, PushQueue push) => Add(march, "gone", push);

    public void AddShielded(MarchRow march, PushQueue push) => Add(march, "shielded", push);

    void Add(MarchRow march, string reason, PushQueue push)
    {
        if (world.Table<PlayerRow>().Get(march.Owner) == null) return;
        string victim = people.Info(march.TargetPlayer).name;
        mails.Add(march.Owner, SystemMailBook.Letter("base.mail.no_fight_subject", $"base.mail.no_fight_{reason}\u001F{victim}", rewards: []), push);
    }
}
