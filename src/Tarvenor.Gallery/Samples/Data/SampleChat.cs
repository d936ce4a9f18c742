/*
 * Fills the chat model with a global and an alliance channel, their speakers and a short history.
 * Fill runs in a fixed order: channels come first because Write looks them up by type, and players
 * come before the lines because Line attaches the author's info to each message. Write is public,
 * so a preview can put its own lines into a channel after Fill.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Model.AutoChats;
using Tarvenor.Model.Chats;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>What was said in the sample player's two channels.</summary>
sealed class SampleChat : ISampleData
{
    /// <summary>
    /// Lines by this author become the player's own messages; all others become an ally's.
    /// </summary>
    const int ME = 7, MINUTE = 60;

    static readonly (int Id, string Name)[] s_players = [(ME, "Neferu"), (11, "Merit"), (12, "Isolde"), (13, "Bek"), (14, "Amunet"), (15, "Tariq the Patient")];

    static readonly (int Author, string Text)[] s_alliance =
    [
        (11, "The shrine is ours until sunset. Well fought!"),
        (12, "Who joins the rally at the eastern dunes?"),
        (ME, "I bring 2,400 spears. Two minutes."),
        (13, "Wait for me, my lion is still healing. He should be up again at half past."),
        (14, $"¶{AutoChatConstants.KEY_SHARE_MONSTER}|MONSTER_ASSASSIN_CROCODILE|7|132|96"),
        (15, "Ready."),
    ];

    static readonly (int Author, string Text)[] s_global =
    [
        (12, "Good morning, river! 🌊😀👍🏽"),
        (13, "Кто торгует зерном? Пишите мне."),
        (11, "Meet me at x120 y45, the beast there sleeps 😴🐊"),
        (ME, "On my way 🐪"),
    ];

    public void Fill(Binder binder, long now)
    {
        var model = binder.Get<TvChatModel>();
        model.Reset();
        model.AddChannel(new("global", ChatChannelType.Global), notify: false);
        model.AddChannel(new("alliance-1", ChatChannelType.Alliance), notify: false);
        foreach (var (id, name) in s_players)
            model.UpdatePlayerInfo(new() { PlayerId = id, PlayerName = name, AvatarId = id % 6 + 1, AllianceRank = id % 7 - 1, VipLevel = id % 5 });
        Write(binder, ChatChannelType.Global, now, s_global);
        Write(binder, ChatChannelType.Alliance, now, s_alliance);
        model.SetActiveChannel(ChatChannelType.Alliance);
        binder.Get<ApplicationModel>().IsChatConnected = true;
    }

    /// <summary>Replaces the lines of a channel. Each is a minute younger than the one before.</summary>
    public static void Write(Binder binder, ChatChannelType type, long now, params (int Author, string Text)[] lines)
    {
        var model = binder.Get<TvChatModel>();
        string channel = model.GetChannelByType(type)!.Name;
        model.UpdateChannelHistory(channel,
            [.. lines.Select((line, i) => Line(model, channel, line.Author, line.Text, (int)now - (lines.Length - i) * MINUTE))]);
    }

    static ITvChatMessage Line(TvChatModel model, string channel, int author, string text, int time)
    {
        // A text that starts with the identifier is an automatic message. Together with the author
        // this picks one of four message types.
        bool isAuto = text.StartsWith(TvChatModel.AUTO_MESSAGE_IDENTIFIER), isOwn = author == ME;
        var type = isAuto ? isOwn ? UiChatMessageType.AutoPlayer : UiChatMessageType.AutoAlly : isOwn ? UiChatMessageType.Player : UiChatMessageType.Ally;
        string content = text.TrimStart(TvChatModel.AUTO_MESSAGE_IDENTIFIER);
        // The id joins author and time, which is unique within a channel because each line has its
        // own minute. For an automatic message, the first field of the content is the key that
        // gives the topic, and the parameters stay in the content.
        return new TvChatMessage($"{author}-{time}", channel, author, "", time, content, type,
            isAuto ? AutoChatConstants.TopicOf(content.Split(AutoChatConstants.PARAMETER_SEPARATOR)[0]) : UiAutoChatMessageType.Invalid,
            model.GetPlayerInfo(author));
    }
}
