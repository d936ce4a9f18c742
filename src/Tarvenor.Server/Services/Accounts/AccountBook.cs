using System.Security.Cryptography;
using System.Text;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Accounts;

/// Makes accounts and checks who somebody is. Passwords are tokens of the server's own; only their hashes are kept.
public sealed class AccountBook(World world, NewPlayer newPlayer)
{
    const int KEPT_TOKENS = 5;

    /// The account of a device, made at its first visit.
    public (AccountRow Account, bool IsNew) OfDevice(string device)
    {
        var known = world.Table<AccountRow>().All.FirstOrDefault(a => a.Device == device);
        if (known != null) return (known, false);
        long player = world.NextPlayer();
        var account = world.Table<AccountRow>().Add(0, player, new() { Player = player, Device = device, UserName = $"reed-{Guid.NewGuid():N}" });
        account.RestoresSeen = world.Meta.Restores;
        newPlayer.Make(account);
        return (account, true);
    }

    /// None if name and token do not fit together.
    public AccountRow? Check(string userName, string token)
    {
        var account = world.Table<AccountRow>().All.FirstOrDefault(a => a.UserName == userName);
        return account != null && account.Tokens.Contains(Hash(token)) ? account : null;
    }

    /// A restored world does not know the tokens that were given out after its backup. Until the next login, the account's own device stands in for them.
    public AccountRow? CheckRestored(string userName, string device) =>
        world.Table<AccountRow>().All.FirstOrDefault(a => a.UserName == userName && a.Device == device && MissedRestore(a));

    /// The time to which the world was set back since the account's last login; 0 if it was not.
    public long RestoredFrom(AccountRow account) => MissedRestore(account) ? world.Meta.RestoredFrom : 0;

    public void NoteLogin(AccountRow account)
    {
        if (MissedRestore(account)) world.Table<AccountRow>().Edit(account).RestoresSeen = world.Meta.Restores;
        world.Table<PlayerRow>().Edit(account.Player)!.LastActiveAt = world.Now;
    }

    public string NewToken(AccountRow account)
    {
        string token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        world.Table<AccountRow>().Edit(account);
        account.Tokens = [Hash(token), .. account.Tokens.Take(KEPT_TOKENS - 1)];
        return token;
    }

    bool MissedRestore(AccountRow account) => account.RestoresSeen < world.Meta.Restores;

    static string Hash(string token) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(token)));
}
