using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Alliances;

namespace Tarvenor.Server.Services.Chats;

/// <summary>The chat channels with their members and history.</summary>
sealed class ChatBook(World world, AllianceBook alliances)
{
    public const string GLOBAL = "global";
    public const int LONGEST_LINE = 2000, MOST_LINES = 100;

    const string ALLIANCE = "alliance";

    /// <summary>In the custom data of a line that a player has typed.</summary>
    const string LINE_ID = "customMessageId";

    public static string ChannelOf(AllianceRow alliance) => $"{ALLIANCE}-{alliance.Id}";

    /// <summary>Clients select the look of a channel by this type.</summary>
    public static string TypeOf(string channel) => channel == GLOBAL ? GLOBAL : ALLIANCE;

    public IEnumerable<string> ChannelsOf(long player) => alliances.Of(player) is { } alliance ? [GLOBAL, ChannelOf(alliance)] : [GLOBAL];

    public bool IsMember(long player, string channel) => ChannelsOf(player).Contains(channel);

    /// <summary>Oldest first.</summary>
    public IEnumerable<ChatLineRow> LinesOf(string channel) => world.Table<ChatLineRow>().Of(0).Where(line => line.Channel == channel);

    /// <summary>A client sends a line again if the connection broke before the echo came.</summary>
    public bool HasArrived(long author, string channel, string customData) => customData.Contains(LINE_ID, StringComparison.Ordinal)
        && LinesOf(channel).Any(line => line.Author == author && line.CustomData == customData);

    public ChatLineRow Write(long author, string channel, string text, string customData)
    {
        text = ForeignText.Clean(text).Replace("\0", "");
        if (text.Length is 0 or > LONGEST_LINE || customData.Length > LONGEST_LINE) throw Refusal.BadText();
        RemoveLines(channel, except: MOST_LINES - 1);
        return world.Table<ChatLineRow>().Add(0, world.NextId(), new()
        {
            Channel = channel,
            Uuid = Guid.NewGuid().ToString(),
            Author = author,
            Text = text,
            Time = (long)(world.Clock.Exact * 1000),
            CustomData = customData,
        });
    }

    /// <param name="except">The number of newest messages to keep.</param>
    public void RemoveLines(string channel, int except = 0)
    {
        foreach (var old in LinesOf(channel).SkipLast(except).ToArray()) world.Table<ChatLineRow>().Remove(old);
    }
}
