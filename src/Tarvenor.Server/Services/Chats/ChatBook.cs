using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;

namespace Tarvenor.Server.Services.Chats;

/// The channels of the chat, who may read them, and what was said there.
sealed class ChatBook(World world)
{
    public const string GLOBAL = "global";
    public const int LONGEST_LINE = 2000, MOST_LINES = 100;

    const string ALLIANCE = "alliance";

    public static string ChannelOfAlliance(long alliance) => $"{ALLIANCE}-{alliance}";

    /// Clients choose the look of a channel by this word.
    public static string TypeOf(string channel) => channel == GLOBAL ? GLOBAL : ALLIANCE;

    public IEnumerable<string> ChannelsOf(long player) => [GLOBAL, .. world.Table<ChatMemberRow>().Of(player).Select(row => row.Key)];

    public bool IsMember(long player, string channel) => channel == GLOBAL || world.Table<ChatMemberRow>().Get(player, channel) != null;

    public void Add(long player, string channel) => world.Table<ChatMemberRow>().Add(player, channel, new());

    /// False if the player was no member.
    public bool Remove(long player, string channel)
    {
        if (world.Table<ChatMemberRow>().Get(player, channel) is not { } row) return false;
        world.Table<ChatMemberRow>().Remove(row);
        return true;
    }

    /// The oldest first.
    public IEnumerable<ChatLineRow> LinesOf(string channel) => world.Table<ChatLineRow>().Of(0).Where(line => line.Channel == channel);

    public ChatLineRow Write(long author, string channel, string text, string customData)
    {
        text = ForeignText.Clean(text).Replace("\0", "");
        if (text.Length is 0 or > LONGEST_LINE || customData.Length > LONGEST_LINE) throw Refusal.BadText();
        foreach (var old in LinesOf(channel).SkipLast(MOST_LINES - 1).ToArray()) world.Table<ChatLineRow>().Remove(old);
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
}
