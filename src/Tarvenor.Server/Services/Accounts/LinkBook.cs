using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using static Tarvenor.Proto.Shared.SocialNetwork;

namespace Tarvenor.Server.Services.Accounts;

/// Links players to their sign-ins of other providers. The id of a sign-in is no secret, so a link holds only on the device that made it.
sealed class LinkBook(World world)
{
    const int GROUP = 11, OTHER = 600, LINKED_ELSEWHERE = 602;
    const int LONGEST_ID = 200;

    /// The account to which the sign-in leads, or null if it is unknown on this device.
    /// <param name="network">By the name that the master server uses, such as "GOOGLE_PLAY".</param>
    public AccountRow? Find(string network, string id, string device)
    {
        string key = $"{network} {id}";
        return world.Table<LinkRow>().All.FirstOrDefault(link => link.Key == key && link.Device == device) is { } found ? AccountOf(found.Owner) : null;
    }

    /// A player has one sign-in of each provider.
    /// <param name="force">Takes the sign-in away from another player, if the link was made on the same device.</param>
    public void Connect(long player, Shr.SocialNetwork network, string id, string device, bool force)
    {
        string provider = NameOf(network);
        if (id.Length is 0 or > LONGEST_ID || device.Length == 0) throw new Refusal(GROUP, OTHER);
        var links = world.Table<LinkRow>();
        string key = $"{provider} {id}";
        if (links.All.FirstOrDefault(link => link.Key == key && link.Owner != player) is { } other)
        {
            if (!force || other.Device != device) throw new Refusal(GROUP, LINKED_ELSEWHERE);
            links.Remove(other);
        }
        foreach (var old in links.Of(player).Where(link => link.Key.StartsWith($"{provider} ", StringComparison.Ordinal)).ToArray()) links.Remove(old);
        links.Add(player, key, new() { Device = device });
    }

    /// Without such a link, there is nothing to do.
    public void Disconnect(long player, Shr.SocialNetwork network, string id)
    {
        if (world.Table<LinkRow>().Get(player, $"{NameOf(network)} {id}") is { } link) world.Table<LinkRow>().Remove(link);
    }

    AccountRow? AccountOf(long player) => world.Table<AccountRow>().All.FirstOrDefault(account => account.Player == player);

    static string NameOf(Shr.SocialNetwork network) => network switch
    {
        SocialNetwork_GOOGLE_PLAY => "GOOGLE_PLAY",
        SocialNetwork_GAME_CENTER => "GAME_CENTER",
        _ => throw new Refusal(GROUP, OTHER),
    };
}
