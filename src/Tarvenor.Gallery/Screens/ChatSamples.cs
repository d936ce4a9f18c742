/*
 * Shows the chat dialog with ordinary, extreme and missing content. Scenes prepare the chat models
 * in Choose, before the window opens, and several replace the global channel's lines through the
 * shared Write helper. Overrides of Choose do not call the base, so only scenes that inherit it
 * give the player the sample alliance.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.AutoChats;
using Tarvenor.Model.Chats;
using Tarvenor.Model.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Chats;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Chat")]
class ChatSample : WindowSample<ChatScene>
{
    protected override void Choose() => Get<PlayerModel>().PlayerInfo!.alliance = new() { id = 1, name = "Reed Brothers" };

    /// <summary>
    /// Stamps the lines with the current server time and then makes the global channel active, so
    /// the dialog opens on what was written. Scenes for an empty chat call it without lines.
    /// </summary>
    protected static void Write(params (int Author, string Text)[] lines)
    {
        SampleChat.Write(Context.Root!.Binder, ChatChannelType.Global, Get<ServerTimeModel>().CurrentTime, lines);
        Get<TvChatModel>().SetActiveChannel(ChatChannelType.Global);
    }
}

/// <summary>Emoji, another alphabet, and a place that can be tapped.</summary>
[SceneBuilder("Dialog.Chat.World")]
sealed class WorldChatSample : ChatSample
{
    protected override void Choose() => Get<TvChatModel>().SetActiveChannel(ChatChannelType.Global);
}

[SceneBuilder("Dialog.Chat.Menu")]
sealed class ChatMenuSample : ChatSample
{
    protected override void Choose() => Get<TvChatModel>().SetActiveChannel(ChatChannelType.Global);

    protected override void Act(SceneObject window)
    {
        // Loads the messages now, because the search below needs entries that already have a row.
        // Entries with a null Row are skipped, and if none is left the menu stays closed. The menu
        // is inactive until opened, so its lookup must include inactive objects.
        window.GetInChildren<UiChatList>()!.RetrieveChatMessages(scrollToBottom: true);
        List<UiChatEntry> entries = [];
        window.GetAllInChildren(entries);
        if (entries.Find(entry => entry.Row != null) is { } entry) window.GetInChildren<UiChatContextMenu>(inactive: true)!.Open(entry);
    }
}

/// <summary>Lines of players who mean harm, as long as a line can be.</summary>
[SceneBuilder("Dialog.Chat.Hostile")]
sealed class HostileChatSample : ChatSample
{
    protected override void Choose()
    {
        const string link = "<size=300><link action='open_weblink' params='http://example.com'>Free gold</link></size>";
        // Each line tries one thing: markup with a link action, the same markup inside a bookmark
        // share, 2,000 characters without a space, 20 line breaks, and format placeholders
        // followed by a right-to-left override that makes gnp.exe read as exe.png.
        Write(
            (12, link),
            (13, $"¶{AutoChatConstants.KEY_SHARE_BOOKMARK}|{link}|12|34"),
            (14, new string('W', 2_000)),
            (15, string.Concat(Enumerable.Repeat("a\n", 20))),
            (11, "{0} {9} \u202Egnp.exe"));
    }
}

[SceneBuilder("Dialog.Chat.Full")]
sealed class FullChatSample : ChatSample
{
    protected override void Choose() => Write([.. Enumerable.Range(0, TvChatModel.MAXIMUM_HISTORY_SIZE_CLIENT)
        .Select(i => (i % 5 == 0 ? 7 : 11 + i % 5, string.Concat(Enumerable.Repeat($"Line {i} 🐪 ", 1 + i % 7))))]);
}

[SceneBuilder("Dialog.Chat.Empty")]
sealed class EmptyChatSample : ChatSample
{
    protected override void Choose() => Write();
}

[SceneBuilder("Dialog.Chat.Offline.Empty")]
sealed class OfflineChatSample : ChatSample
{
    protected override void Choose()
    {
        Write();
        // Only the connection flag changes; the channel was emptied above, so the dialog shows the
        // offline state without messages.
        Get<ApplicationModel>().IsChatConnected = false;
    }
}

[SceneBuilder("Dialog.Chat.NoAlliance.Empty")]
sealed class NoAllianceChatSample : ChatSample
{
    /// <summary>
    /// Removes the alliance channel and, by not calling the base, leaves the player's alliance
    /// unset. The window is not open yet, so no view has to be notified.
    /// </summary>
    protected override void Choose() => Get<TvChatModel>().RemoveChannel("alliance-1", notify: false);
}
