/*
 * Checks how chat lines are classified, stored, limited and formatted. The constructor sets the
 * own player and adds one channel, "c", which the tests of the model share. An incoming line is
 * first converted by CreateChatMessageFromCoreMessage and then given to Receive. The spam guard,
 * the text format of automatic messages and the preparation of typed text are tested without going
 * through the model.
 */
using System.Text.Json.Nodes;
using Tarvenor.Model.Chats;
using Tarvenor.Model.Players;
using Tarvenor.Net.Chats;
using Tarvenor.Ui.Hud.AutoChats;
using Tarvenor.Ui.Screens.Chats;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Model.Chats;

public sealed class ChatModelTests : IDisposable
{
    const int ME = 1, OTHER = 2;

    readonly FeatureRig _rig = new();
    readonly TvChatModel _model;
    readonly TvChatChannel _channel = new("c", ChatChannelType.Global);

    public ChatModelTests()
    {
        _rig.Get<PlayerModel>().Initialize(new() { id = ME, name = "Me" }, vipLevelUp: false);
        _model = _rig.Get<TvChatModel>();
        _model.AddChannel(_channel, notify: false);
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Id travels in the custom game data. It is what links a line from the server to the outbound
    /// message that the player sees already.
    /// </summary>
    sealed record Line(string Uuid, long UserId, string Text, string Id = "", long CreatedAt = 1_000_000) : IChatMessage
    {
        public long LastEdited => 0;
        public JsonNode? Metadata => null;
        public JsonNode? CustomGameData => new JsonObject { [TvChatModel.CUSTOM_MESSAGE_ID_FIELD] = Id };
    }

    /// <summary>
    /// The conversion gives null for a malformed automatic line, so this helper is only for lines
    /// that convert.
    /// </summary>
    void Receive(Line line) => _model.Receive(_model.CreateChatMessageFromCoreMessage(line, "c")!);

    /// <summary>
    /// Sender 0 is the system, and a leading ¶ marks an automatic message. Null means that no
    /// message is created, as for a ¶ without a key.
    /// </summary>
    [Theory]
    [InlineData(OTHER, "hi", UiChatMessageType.Ally)]
    [InlineData(ME, "hi", UiChatMessageType.Player)]
    [InlineData(0, "hi", UiChatMessageType.System)]
    [InlineData(OTHER, "¶base.chat.bookmark|a|1|2", UiChatMessageType.AutoAlly)]
    [InlineData(OTHER, "¶", null)]
    [InlineData(OTHER, "¶base.chat.global", null)]          // a text that looks like an automatic message
    public void The_sender_and_the_first_letter_tell_what_a_line_is(int sender, string text, UiChatMessageType? type) =>
        Assert.Equal(type, _model.CreateChatMessageFromCoreMessage(new Line("1", sender, text), "c")?.Type);

    [Fact]
    public void An_own_line_is_shown_once_with_the_text_of_the_server()
    {
        _model.AddOutboundMessage(_model.CreateChatMessageFromPlayer("<b>", "c", "TV-1"));
        // Both share the id TV-1, so the server's line replaces the outbound one instead of
        // standing beside it.
        Receive(new("1", ME, "‹b›", "TV-1"));
        Assert.Equal("‹b›", Assert.Single(_channel.History).Text);
    }

    [Fact]
    public void A_line_that_the_game_wrote_for_the_player_bears_the_name_that_he_has_chosen_since_the_login()
    {
        // The channel still knows the old name; for the own player the name in PlayerModel has to
        // win.
        _model.AddPlayer("c", new() { PlayerId = ME, PlayerName = "Player1" });
        Receive(new("1", ME, "¶base.chat.bookmark|a|1|2"));
        Assert.Equal("Me", Assert.Single(_channel.History).PlayerInfo.PlayerName);
    }

    [Fact]
    public void An_own_line_that_an_older_history_has_removed_comes_back()
    {
        _model.AddOutboundMessage(_model.CreateChatMessageFromPlayer("new", "c", "TV-1"));
        // The empty history removes the waiting line. TV-1 must not go on counting as shown, or
        // the server's line would be lost as a duplicate.
        _model.UpdateChannelHistory("c", []);
        Receive(new("1", ME, "new", "TV-1"));
        Assert.Equal("new", Assert.Single(_channel.History).Text);
    }

    [Fact]
    public void The_oldest_lines_make_room_and_unread_ones_are_counted()
    {
        // These are 201 lines, from "0" to "200". The limit of 200 pushes out "0", which also
        // leaves the unread count. ReduceHistory later keeps the newest 100, from "101" on.
        for (int i = 0; i <= 200; i++) Receive(new($"{i}", OTHER, $"{i}", CreatedAt: i * 1000));
        Assert.Equal((200, "1", 200), (_channel.History.Count, _channel.History[0].Text, _channel.NumUnreadMessages));
        _model.MarkRoomAsRead(_channel);
        _model.ReduceHistory(_channel);
        Assert.Equal((100, "101", 0), (_channel.History.Count, _channel.History[0].Text, _channel.NumUnreadMessages));
    }

    [Fact]
    public void Whoever_writes_line_after_line_has_to_wait()
    {
        var guard = new TvChatNoSpamValidator();
        _rig.Step(100);
        List<string> told = [];
        // Quarters of a second since the last message.
        foreach (int pause in new[] { 0, 2, 2, 2, 6, 9, 1 })
        {
            _rig.Wait(pause * 0.25f);
            told.Add(guard.Validate(_channel) ? "yes" : $"{guard.SecondsLeftUntilNextMessageIsAllowed(_channel)}");
        }
        Assert.Equal(["yes", "yes", "yes", "4", "3", "yes", "yes"], told);
    }

    [Theory]
    [InlineData("base.chat.bookmark|a\u0001b|12|34", "Look here: a|b (x12 y34)")]
    [InlineData("base.chat.bookmark|<size=300>", "Look here: ‹size=300› (x y)")]
    [InlineData("base.chat.bookmark|1|2|3|4|5|6", "")]
    [InlineData("base.chat.auto_vip_levelup|7", "I have reached VIP level 7!")]
    [InlineData("base.chat.auto_alliancememberpromoted|Anna|Emperor", "Anna has a new rank: Emperor. Well done!")]
    public void Automatic_lines_are_read_in_the_players_language(string text, string shown) =>
        Assert.Equal(shown, AutoChatHelper.FormatAutoChatMessage(text, allowLinks: false));

    /// <summary>
    /// Null is skipped altogether, but an empty string keeps its place as the gap between two bars.
    /// </summary>
    [Fact]
    public void An_argument_keeps_its_bars_and_a_missing_one_is_left_out() => Assert.Equal("k|a\u0001b||c", AutoChatHelper.Encode("k", "a|b", null, "", "c"));

    [Fact]
    public void A_long_line_is_cut_between_letters()
    {
        Assert.Equal(750, UiChatDialog.Prepare(new string('a', 751)).Length);
        // The emoji takes two chars, which makes 751 after trimming. A cut at 750 would split the
        // pair, so the whole emoji goes and 749 remain.
        Assert.Equal(749, UiChatDialog.Prepare($"  {new string('a', 749)}😀").Length);
        Assert.Equal("", UiChatDialog.Prepare("   "));
    }
}
