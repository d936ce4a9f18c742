using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Chats;

/// <summary>Adds members to their alliance's chat channel and removes them.</summary>
sealed class AllianceChat(ChatRoom room, ChatBook chat, AllianceBook alliances, PlayerBook players) : IAlliancePart
{
    /// <summary>Automatic messages. Clients show them in the player's language.</summary>
    const string WELCOME = "¶base.chat.auto_alliance_application_accepted|", FAREWELL = "¶base.chat.auto_alliance_left";

    /// <summary>A bot leader greets new members. Bots write no other messages.</summary>
    public void Welcome(long player, AllianceRow alliance, PushQueue push)
    {
        string channel = ChatBook.ChannelOf(alliance);
        room.TellJoined(player, channel, push);
        long leader = alliances.LeaderOf(alliance.Id).Owner;
        if (alliances.IsBot(leader)) room.Say(leader, channel, WELCOME + players.Get(player).Name, push);
    }

    /// <summary>Clients post the farewell of their player, but the request to leave often overtakes it. Call this before the player leaves.</summary>
    public void SayFarewell(long player, AllianceRow alliance, PushQueue push)
    {
        string channel = ChatBook.ChannelOf(alliance);
        if (chat.LinesOf(channel).LastOrDefault(line => line.Author == player)?.Text != FAREWELL) room.Say(player, channel, FAREWELL, push);
    }

    public void Leave(long person, AllianceRow alliance, PushQueue push) => room.TellLeft(person, ChatBook.ChannelOf(alliance), push);

    public void Disband(AllianceRow alliance, PushQueue push) => chat.RemoveLines(ChatBook.ChannelOf(alliance));
}
