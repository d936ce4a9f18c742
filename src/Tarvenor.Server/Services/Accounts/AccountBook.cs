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
        newPlayer.Make(account);
        return (account, true);
    }

    /// None if name and token do not fit together.
    public AccountRow? Check(string userName, string token)
    {
        var account = world.Table<AccountRow>().All.FirstOrDefault(a => a.UserName == userName);
        return account != null && account.Tokens.Contains(Hash(token)) ? account : null;
    }

    public string NewToken(AccountRow account)
    {
        string token = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(32));
        world.Table<AccountRow>().Edit(account);
        account.Tokens = [Hash(token), .. account.Tokens.Take(KEPT_TOKENS - 1)];
        return token;
    }

    static string Hash(string token) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(token)));
}
