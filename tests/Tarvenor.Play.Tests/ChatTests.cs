/*
 * Tests the chat with a real client in a PlayRig, while the server's side is driven directly:
 * lines from a ChatNeighbour, cut connections, a moved clock and changes of alliance. OpenChat and
 * Say do what a player does, Join acts on the server. Much of it is about the draft in the input
 * field, which must survive interruptions and stay with its channel. Many tests therefore type
 * without clicking the field first, so that lost focus shows up as lost letters. Server and client
 * run apart, so a test waits with Until for a state before it relies on it.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Model.Chats;
using Tarvenor.Server.Services.Alliances;
using Tarvenor.Server.Services.Chats;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Links;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Chats;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the chat, from the preview above the bottom bar to a neighbour's reply.</summary>
public sealed class ChatTests : IDisposable
{
    const string EMPTY = "Nobody has written yet. Say hello!", CONNECTING = "The messengers are on their way…", HINT = "Write a message";

    readonly PlayRig _play = new();

    public ChatTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Looked up anew at each use, so it also fits a chat that was closed and opened again.
    /// </summary>
    InputField Field => _play.Seen<UiChatDialog>().m_chatInput;
    UiChatEntry[] Rows => [.. _play.Rig.FindAll<UiChatEntry>().Where(row => row.SceneObject.ActiveInHierarchy)];

    [Fact]
    public void Two_players_talk()
    {
        var neighbour = new ChatNeighbour(_play.Server);
        OpenChat();
        // Tags typed by a player must appear as words in ‹ ›, not act as markup.
        Say("Hello <b>neighbour</b> 😀");
        _play.Until(() => _play.Sees("Hello ‹b›neighbour‹/b› 😀"), "shown the own line");
        Assert.Equal("", Field.Text);
        _play.Rig.Click(_play.Seen<UiChatDialog>().m_sendMessageButton);        // sends nothing
        foreach (string line in new[] { "With Enter", "and again" })
        {
            // Nothing clicks the field between the lines, so the second one arrives only if Enter
            // sends and keeps the focus.
            _play.Rig.Type(line);
            _play.Rig.Key(Key.Enter);
            _play.Run(0.1);
        }
        Assert.True(_play.Sees("With Enter") && _play.Sees("and again"));

        neighbour.Write("Привет! Meet me at x120 y45");
        // On screen a non-breaking space holds the coordinates together; the copied text below has
        // the plain space again.
        _play.Until(() => _play.Sees("Привет! Meet me at x120\u00A0y45"), "answered");
        // Three own lines and the answer; the click on the button with an empty field added none.
        Assert.Equal(4, Rows.Length);

        var row = Rows.Single(row => row.m_body.m_textField.Value.StartsWith("Привет", StringComparison.Ordinal));
        var (text, words) = (row.m_body.m_textField, row.m_body.m_textField.SceneObject.Rect!);
        _play.Rig.Click(PointOf(words, words.Rect.Center));         // before the link
        _play.Click("Copy");
        Assert.Equal("Привет! Meet me at x120 y45", Device.ReadText());
        _play.Rig.Click(PointOf(row.m_face.SceneObject.Rect!, row.m_face.SceneObject.Rect!.Rect.Center));
        _play.Until(() => _play.Sees("Profile"), "offered the profile of the player whose face was clicked");
        _play.Rig.Key(Key.Escape);
        _play.Run(1);
        // Typed without a click on the field: closing the profile must give the focus back.
        _play.Rig.Type("Thanks");
        Assert.Equal((false, "Thanks"), (_play.Sees("Profile"), Field.Text));

        _play.Rig.Click(PointOf(words, UiClickableText.BoxesOf(text, Assert.Single(row.Row!.Body.Links))[0].Center));
        _play.Until(() => _play.Application.OnMap, "on the map");
        _play.Run(3);
    }

    [Fact]
    public void The_chat_comes_back_after_a_cut_line_an_old_token_and_a_restart()
    {
        OpenChat();
        Say("first");
        _play.Until(() => _play.Ask(_ => _play.Server.Get<ChatBook>().LinesOf(ChatBook.GLOBAL).Any()), "heard by the server");
        // Half a word before the cut and the other half after it: "second" comes out only if both
        // draft and focus outlive the reconnection.
        _play.Rig.Type("sec");
        _play.Server.CutChat();
        _play.Until(() => _play.Sees(CONNECTING), "told that the chat is away");
        _play.Until(() =>
        {
            Assert.False(_play.Sees(EMPTY));        // not even before the earlier lines have arrived
            return Field.SceneObject.ActiveInHierarchy && _play.Sees("first");
        }, "connected again");
        _play.Rig.Type("ond");
        Assert.Equal("second", Field.Text);

        // 25 hours are 90,000 seconds, enough to make the chat's token too old for the next
        // connection.
        _play.Command("clock/advance", ("seconds", 25 * 3600));
        _play.Until(() => _play.Application is { IsFullConnectivity: true, IsChatConnected: true }, "awake");
        _play.Server.CutChat();
        // The loss has to be seen first, or the next wait could be met by the connection that was
        // just cut.
        _play.Until(() => !_play.Application.IsChatConnected, "cut");
        _play.Until(() => _play.Application.IsChatConnected, "connected with a new token");

        _play.KillServer();
        _play.RestartServer();
        _play.Until(() => !_play.Application.IsChatConnected, "without a server");
        _play.Until(() => _play.Application.IsChatConnected, "connected to the new server");
    }

    [Fact]
    public void Whoever_has_reported_a_line_with_one_word_goes_on_writing()
    {
        new ChatNeighbour(_play.Server).Write("You silly goose!");
        OpenChat();
        _play.Until(() => Rows.Length == 1, "shown the line");
        _play.Rig.Type("Hel");
        _play.Rig.Click(Rows[0].m_body.m_textField);
        _play.Click("Report");
        _play.Rig.Type("Rude");
        _play.Rig.Key(Key.Enter);
        _play.Until(() => _play.Sees("Thank you"), "thanked");
        _play.Run(1);
        // This Enter closes the thanks and must not send the draft "Hel"; the one after "lo" sends
        // the whole word.
        _play.Rig.Key(Key.Enter);
        _play.Rig.Type("lo");
        _play.Run(1);
        _play.Rig.Key(Key.Enter);
        _play.Until(() => _play.Sees("Hello"), "heard");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_writing_when_a_notice_opens_loses_no_letter(bool isClicked)
    {
        OpenChat();
        _play.Rig.Type("Hel");
        UiView.MessageBox!.ShowInfo("base.errors.error", "base.errors.general_message");
        _play.Run(1);
        // Typed while the notice is open, yet it belongs to the draft: "Hel", "l" and "o" make
        // "Hello". In the case without a click, the Enter that closes the notice must not send
        // "Hell".
        _play.Rig.Type("l");
        if (isClicked) _play.Click("OK");
        else _play.Rig.Key(Key.Enter);
        _play.Run(1);
        _play.Rig.Type("o");
        _play.Rig.Key(Key.Enter);
        _play.Until(() => _play.Sees("Hello"), "heard");
    }

    [Fact]
    public void A_line_that_is_sent_while_the_connection_breaks_arrives_once()
    {
        OpenChat();
        Say("first");
        _play.Server.CutChat();
        // Sent right after the cut, with no wait between; the service still accepts the line and
        // has to deliver it after reconnecting.
        Assert.True(_play.Get<ITvChatService>().SendMessage(UiView.Data.ChatDataProvider.ActiveChatChannel!, "second"));
        _play.Until(() => _play.Sees(CONNECTING), "told that the chat is away");
        _play.Until(() => _play.Sees(HINT) && _play.Sees("second"), "connected again");
        // Leaves time for a second copy to arrive, which the counts on the server and on the
        // screen would then reveal.
        _play.Run(1);
        Assert.Equal(["first", "second"], _play.Ask(_ => _play.Server.Get<ChatBook>().LinesOf(ChatBook.GLOBAL).Select(line => line.Text).ToArray()));
        Assert.Equal(2, Rows.Length);
    }

    [Fact]
    public void A_refused_token_is_told_once()
    {
        int refusals = 0;
        _play.Server.Disturb = async http =>
        {
            if (!http.Request.Path.Value!.EndsWith("socketserver/token")) return false;
            refusals++;
            var refusal = new Resp.GameError { errorGroup = 1, errorCode = 1 };
            // The header names the type of the message in the body, which tells the client that
            // this is an error.
            http.Response.Headers["X-PROTOBUF-MESSAGE"] = refusal.WireName;
            await http.Response.Body.WriteAsync(refusal.ToBytes());
            return true;
        };
        _play.Get<IChatConnectionManager>().RequestToken();
        // Long enough for repeated requests to show up in the count.
        _play.Run(20);
        Assert.Equal(1, refusals);
    }

    [Fact]
    public void Whoever_writes_too_fast_keeps_his_text_and_reads_why()
    {
        OpenChat();
        // Say runs the game on by just 0.1, so the four lines come in quick succession; the server
        // takes three, and the fourth stays in the field.
        foreach (string text in new[] { "one", "two", "three", "four" }) Say(text);
        Assert.Equal("four", Field.Text);
        Assert.Contains(_play.Rig.VisibleTexts(), text => text.StartsWith("Not so fast!", StringComparison.Ordinal));
        Assert.Equal(3, _play.Ask(_ => _play.Server.Get<ChatBook>().LinesOf(ChatBook.GLOBAL).Count()));
    }

    [Fact]
    public void The_alliances_channel_opens_when_the_player_joins_and_closes_when_he_leaves()
    {
        OpenChat();
        _play.Rig.Click(Field);
        // Left unsent on purpose: it must be missing from the alliance's channel and be back when
        // the player returns to the world's.
        _play.Rig.Type("To the world");
        _play.Rig.Click(_play.Seen<UiChatDialog>().m_alliance);
        _play.Until(() => _play.Sees("Join an alliance to chat with your allies."), "told to join");
        _play.Rig.Click(_play.Seen<UiChatDialog>().m_joinAlliance);
        _play.WaitFor(DialogType.Alliances);
        UiView.DialogManager!.GoBack();
        _play.WaitFor(DialogType.Chat);
        Join(7);
        _play.Until(() => UiView.Data.ChatDataProvider.ActiveChatChannel?.Type == ChatChannelType.Alliance, "in the alliance's channel");
        _play.Until(() => _play.Sees("Welcome to the alliance, Player1!") && _play.Sees(HINT), "welcomed");
        _play.Run(1);
        // Waits a second and then counts, so a welcome that is shown twice fails here.
        Assert.Single(_play.Rig.VisibleTexts(), text => text == "Welcome to the alliance, Player1!");
        Assert.Equal("", Field.Text);
        long me = _play.PlayerId;
        _play.Let(push => _play.Server.Get<Membership>().Leave(me, push));
        _play.Until(() => UiView.Data.ChatDataProvider.ActiveChatChannel?.Type == ChatChannelType.Global, "back in the world's channel");
        _play.Run(0.5);
        Assert.Equal("To the world", Field.Text);
    }

    [Fact]
    public void A_click_on_a_channel_lets_the_player_write_there_at_once()
    {
        OpenChat();
        var chat = _play.Seen<UiChatDialog>();
        _play.Rig.Click(chat.m_alliance);
        _play.Until(() => _play.Sees("Join an alliance to chat with your allies."), "told to join");
        _play.Rig.Click(chat.m_global);
        _play.Rig.Type("To the world");
        Join(7);
        _play.Until(() => _play.Sees("Welcome to the alliance, Player1!") && _play.Sees(HINT), "welcomed");
        // The second click hits the channel that is already open; it must neither clear the draft
        // nor take the focus, so that "!" ends up behind "To the world".
        for (int i = 0; i < 2; i++) _play.Rig.Click(chat.m_global);
        _play.Rig.Type("!");
        _play.Rig.Click(chat.m_alliance);
        _play.Rig.Type("To the allies");
        Assert.Equal("To the allies", Field.Text);
        _play.Rig.Click(chat.m_global);
        _play.Step();
        Assert.Equal("To the world!", Field.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_sentence_for_the_allies_does_not_end_in_the_world(bool isReopened)
    {
        Join(7);
        _play.Until(() => AllianceChannel == "alliance-7", "in the alliance's channel");
        OpenChat();
        _play.Rig.Type("We attack ");
        if (isReopened)
        {
            _play.Rig.Key(Key.Escape);
            _play.Rig.Key(Key.Escape);
            _play.Run(1);
            OpenChat();
        }
        long me = _play.PlayerId;
        // The player is moved to the world's channel in the middle of a sentence meant for the
        // allies. The rest, typed blindly and sent with Enter, must not appear there, whether or
        // not the chat was closed in between.
        _play.Let(push => _play.Server.Get<Membership>().Leave(me, push));
        _play.Until(() => UiView.Data.ChatDataProvider.ActiveChatChannel?.Type == ChatChannelType.Global && _play.Sees(HINT), "back in the world's channel");
        _play.Rig.Type("at noon");
        _play.Rig.Key(Key.Enter);
        _play.Run(1);
        Assert.False(_play.Sees("at noon"));
    }

    [Fact]
    public void Whoever_has_changed_the_alliance_while_the_chat_was_away_talks_to_the_new_allies()
    {
        Join(7);
        _play.Until(() => AllianceChannel == "alliance-7", "in the alliance's channel");
        _play.Server.CutChat();
        _play.Until(() => !_play.Application.IsChatConnected, "cut");
        // Happens while the chat is cut, so the client has to find the new channel when it
        // reconnects.
        Join(10);
        _play.Until(() => AllianceChannel == "alliance-10", "in the new alliance's channel");
    }

    [Fact]
    public void A_full_channel_is_scrolled_with_few_rows()
    {
        var neighbour = new ChatNeighbour(_play.Server);
        for (int i = 0; i < 100; i++)
        {
            neighbour.Write($"line {i}");
            // Pauses after i = 19, 39, 59, 79 and 99, in coarse steps of 1.
            if (i % 20 == 19) _play.Run(10, step: 1);
        }
        OpenChat();
        _play.Until(() => _play.Sees("line 99"), "at the newest line");
        var list = _play.Seen<UiChatList>();
        for (int i = 0; i < 10; i++) _play.Rig.Wheel(list.m_scrollRect.Viewport!, 3);
        _play.Until(() => !_play.Sees("line 99"), "further up");
        // Sorted on both sides, so it does not matter which row object holds which line.
        string[] read = [.. Rows.Select(row => row.m_body.m_textField.Value).Order()];
        neighbour.Write("new");
        _play.Run(1);
        Assert.Equal(read, Rows.Select(row => row.m_body.m_textField.Value).Order());
        // Counts the row objects without the filter for active ones that Rows applies: at most 16
        // serve more than a hundred lines.
        Assert.InRange(_play.Rig.FindAll<UiChatEntry>().Count, 5, 16);
    }

    [Fact]
    public void A_line_gets_its_date_once_it_is_yesterdays()
    {
        OpenChat();
        Say("Good night");
        _play.Until(() => _play.Sees("Good night"), "shown");
        _play.Run(24 * 3600, step: 3600);
        // The long jump can cost the connection and the right time, and the date of a line depends
        // on the server's time, so both must be back first.
        _play.Until(() => _play.Application.IsChatConnected && _play.Sees(HINT) && !UiView.Data.ServerTimeModel.OutOfSync((long)_play.Clock.Exact),
            "able to write, with the right time");
        Say("Good morning");
        _play.Until(() => _play.Sees("Good morning"), "shown");
        var line = Rows.Select(row => row.Row!).Single(row => row.Source == "Good night");
        // Just the start is compared, as the time of day may follow the date.
        Assert.StartsWith(UiTextTools.FormatDate(line.Message.Timestamp, (long)_play.Clock.Exact, withTime: false), line.Time);
    }

    /// <summary>
    /// Null as long as the player has no alliance channel, which lets the waits go on instead of
    /// throwing.
    /// </summary>
    static string? AllianceChannel => UiView.Data.ChatDataProvider.GetChannelByType(ChatChannelType.Alliance)?.Name;

    /// <summary>
    /// Enters the alliance on the server, without any dialog; the alliance must exist in the
    /// AllianceBook. The client learns of it through the push, so callers wait for the channel or
    /// the welcome.
    /// </summary>
    void Join(int alliance)
    {
        long me = _play.PlayerId;
        _play.Let(push => _play.Server.Get<Membership>().Enter(
            me, _play.Server.Get<AllianceBook>().Find(alliance)!, Proto.Shared.AllianceRank.AllianceRank_RANK_1, push));
    }

    void OpenChat()
    {
        // Either sign will do: the text for an empty chat or a standing connection.
        _play.Until(() => _play.Sees(EMPTY) || _play.Application.IsChatConnected, "connected");
        _play.Run(0.5);
        _play.Rig.Click(_play.Seen<UiChatWindow>().m_softSwipeArea);
        _play.WaitFor(DialogType.Chat);
        // The dialog can be open before its field is, and typing needs the field.
        _play.Until(() => Field.SceneObject.ActiveInHierarchy, "able to write");
    }

    void Say(string text)
    {
        _play.Rig.Click(Field);
        // Replaces whatever is left in the field, such as a line the server refused.
        Field.SelectAll();
        _play.Rig.Type(text);
        _play.Rig.Click(_play.Seen<UiChatDialog>().m_sendMessageButton);
        _play.Run(0.1);
    }

    /// <summary>
    /// Shifts the rectangle's screen point by the distance of the local point from the centre. With
    /// centre (50, 10), local point (80, 10) and screen point (400, 300) it gives (430, 300); the
    /// centre itself gives the screen point unchanged.
    /// </summary>
    static Vector2 PointOf(RectTransform rect, Vector2 local) => TestRig.PointOf(rect) + local - rect.Rect.Center;
}
