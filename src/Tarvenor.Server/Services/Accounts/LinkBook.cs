using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using static Tarvenor.Proto.Shared.SocialNetwork;

namespace Tarvenor.Server.Services.Accounts;

/// <summary>Links players to sign-ins of other providers. A sign-in's id is not secret, so a link is only valid on the device that created it.</summary>
sealed class LinkBook(World world)
{
    const int GROUP = 11;
    const int LONGEST_ID = 200;

    /// <summary>Returns the account that is linked to the sign-in, or null if there is none for this device.</summary>
    /// <param name="network">The provider's name in the master server's protocol, such as "GOOGLE_PLAY".</param>
    public AccountRow? Find(string network, string id, string device)
    {
        string key = $"{network} {id}";
        return world.Table<LinkRow>().All.FirstOrDefault(link => link.Key == key && link.Device == device) is { } found ? AccountOf(found.Owner) : null;
    }

    /// <summary>Links the sign-in to the player, and replaces an earlier one of the same provider.</summary>
    /// <param name="force">Also takes the sign-in from another player, if that link was created on the same device.</param>
    public void Connect(long player, Shr.SocialNetwork network, string id, string device, bool force)
    {
        string provider = NameOf(network);
        if (id.Length is 0 or > LONGEST_ID || device.Length == 0) throw new Refusal(GROUP, RefusalCode.LINK_REFUSED);
        var links = world.Table<LinkRow>();
        string key = $"{provider} {id}";
        if (links.All.FirstOrDefault(link => link.Key == key && link.Owner != player) is { } other)
        {
            if (!force || other.Device != device) throw new Refusal(GROUP, RefusalCode.LINKED_ELSEWHERE);
            links.Remove(other);
        }
        foreach (var old in links.Of(player).Where(link => link.Key.StartsWith($"{provider} ", StringComparison.Ordinal)).ToArray()) links.Remove(old);
        links.Add(player, key, new() { Device = device });
    }

    /// <summary>Does nothing if the link does not exist.</summary>
    public void Disconnect(long player, Shr.SocialNetwork network, string id)
    {
        if (world.Table<LinkRow>().Get(player, $"{NameOf(network)} {id}") is { } link) world.Table<LinkRow>().Remove(link);
    }

    AccountRow? AccountOf(long player) => world.Table<AccountRow>().All.FirstOrDefault(account => account.Player == player);

    static string NameOf(Shr.SocialNetwork network) => network switch
    {
        SocialNetwork_GOOGLE_PLAY => "GOOGLE_PLAY",
        SocialNetwork_GAME_CENTER => "GAME_CENTER",
        _ => throw new Refusal(GROUP, RefusalCode.LINK_REFUSED),
    };
}
