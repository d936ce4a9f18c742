/*
 * Keeps the lines of the chat preview in step with the model. The signals only mark the view as
 * dirty; UpdateContent then reads the active channel afresh, asks FindHint whether a reason must
 * replace the messages, and fills the hint or the lines. Buttons and swipes share ChangeChannel,
 * which asks the service for the other channel and leaves the display to a later update. Each
 * listener added in AddListeners has its counterpart in RemoveListeners, and a new signal needs
 * both.
 */
using Tarvenor.Core;
using Tarvenor.Model.Chats;
using Tarvenor.Model.Players;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.AutoChats;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>The chat preview above the bottom bar: the newest messages of the active channel, or why there are none. A click opens the chat, and a swipe
/// changes the channel.</summary>
public sealed class UiChatWindow : UiFloater
{
    /// <summary>Shows the active channel; a tap changes to the other one.</summary>
    [Authored] public UiButton m_globalChat, m_allianceChat;
    /// <summary>In the order of time: the newest message is in the last line.</summary>
    [Authored] public Text[] m_lines;
    [Authored] public Text m_chatUserHint;
    [Authored] public SwipeController m_softSwipeArea;

    [Inject] public ChatModelChannelsUpdatedSignal ChannelsUpdatedSignal { get; set; }
    [Inject] public ChatModelHistorySetSignal HistorySetSignal { get; set; }
    [Inject] public ChatModelUpdatedMessageSignal UpdatedMessageSignal { get; set; }
    [Inject] public ChatConnectionChangedSignal ChatConnectionChangedSignal { get; set; }
    [Inject] public PlayerModelChangedSignal PlayerModelChangedSignal { get; set; }
    [Inject] public TvChatModel ChatModel { get; set; }
    [Inject] public ITvChatService TvChatService { get; set; }

    static ChatChannelType ActiveType => Data.ChatDataProvider.ActiveChatChannelType;

    /// <summary>Removes markup from players' texts, so that they cannot change the formatting.</summary>
    public static string Format(ITvChatMessage message)
    {
        bool isAuto = AutoChatHelper.IsAutoMessage(message.Type);
        string name = ForeignText.Clean(message.PlayerInfo.PlayerName), color = ChatColors.Of(message.Type, message.AutoType).ToRGBHex();
        // Line breaks become spaces, so a text of two lines reads as one. Players' texts are
        // cleaned before the colour tags are added below, because cleaning the finished string
        // would affect those tags as well.
        string text = isAuto ? AutoChatHelper.FormatAutoChatMessage(message.Text, allowLinks: false) : ForeignText.Clean(message.Text.ReplaceLineEndings(" "));
        // Automatic messages are coloured as a whole, except for shares, which have only the name
        // coloured, as players' messages do.
        return isAuto && message.AutoType != UiAutoChatMessageType.Share
            ? $"<color={color}>{UiTextTools.Label(name, text)}</color>"
            : UiTextTools.Label($"<color={color}>{name}</color>", text);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Without an active channel, the history counts as empty, so FindHint supplies a text and
        // the lines stay hidden.
        var history = Data.ChatDataProvider.ActiveChatChannel?.History ?? [];
        string? hint = FindHint(history.Count);
        m_chatUserHint.SceneObject.SetActive(hint != null);
        if (hint != null) m_chatUserHint.Value = hint;
        for (int i = 0; i < m_lines.Length; i++)
        {
            // Aligns the end of the history with the last line. With 2 lines and 5 messages, the
            // indexes are 3 and 4; with 1 message they are -1 and 0, so the first line is hidden
            // and the message stands in the last.
            int index = history.Count - m_lines.Length + i;
            m_lines[i].SceneObject.SetActive(hint == null && index >= 0);
            if (index >= 0) m_lines[i].Value = Format(history[index]);
        }
        // Exactly one button is visible, and it stands for the active channel. Any type other than
        // Alliance counts as the world channel.
        m_allianceChat.SceneObject.SetActive(ActiveType == ChatChannelType.Alliance);
        m_globalChat.SceneObject.SetActive(ActiveType != ChatChannelType.Alliance);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateEventType(UiLogicEventType.ChatData);
        // Follows the preview's own enabling and disabling, not the opening of the chat dialog.
        Application.IsChatWindowIsOpen = true;
    }

    protected override void OnDisabled()
    {
        Application.IsChatWindowIsOpen = false;
        base.OnDisabled();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_globalChat.SetClickCallback(_ => ChangeChannel());
        m_allianceChat.SetClickCallback(_ => ChangeChannel());
        // With two channels, both directions lead to the other one.
        m_softSwipeArea.m_onSwipeLeft = m_softSwipeArea.m_onSwipeRight = () => ChangeChannel();
        m_softSwipeArea.m_onClick = OpenDialog;
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ChannelsUpdatedSignal.AddListener(Refresh);
        ChatConnectionChangedSignal.AddListener(Refresh);
        PlayerModelChangedSignal.AddListener(Refresh);
        HistorySetSignal.AddListener(OnHistorySet);
        UpdatedMessageSignal.AddListener(OnMessageUpdated);
    }

    protected override void RemoveListeners()
    {
        ChannelsUpdatedSignal.RemoveListener(Refresh);
        ChatConnectionChangedSignal.RemoveListener(Refresh);
        PlayerModelChangedSignal.RemoveListener(Refresh);
        HistorySetSignal.RemoveListener(OnHistorySet);
        UpdatedMessageSignal.RemoveListener(OnMessageUpdated);
        base.RemoveListeners();
    }

    /// <summary>
    /// The handlers ignore which channel or message has changed, because UpdateContent reads
    /// everything it shows again.
    /// </summary>
    void Refresh() => NotifyDirty();
    void OnHistorySet(ITvChatChannel channel) => NotifyDirty();
    void OnMessageUpdated(ITvChatMessage message) => NotifyDirty();

    /// <summary>That nobody has written may be true of one channel only, so the hint names it.</summary>
    string? FindHint(int messages)
    {
        // An obstacle takes precedence even if there are messages, which UpdateContent then hides.
        // The hint with the channel's name is left for an empty channel without any obstacle.
        if ((messages > 0 ? ChatObstacles.Find(Application, Data) : ChatObstacles.FindForEmpty(Application, Data)) is { } obstacle)
            return UiTextTools.Localize(obstacle);
        string channel = ActiveType == ChatChannelType.Alliance ? "base.alliances.alliance" : "base.chat.global";
        return messages > 0 ? null : UiTextTools.Label(UiTextTools.Localize(channel), UiTextTools.Localize("base.chat.empty_chat_hint"));
    }

    bool ChangeChannel()
    {
        TvChatService.SetActiveChannel(ActiveType == ChatChannelType.Alliance ? ChatChannelType.Global : ChatChannelType.Alliance);
        return true;
    }

    void OpenDialog()
    {
        // Comes before the dialog opens, so that the dialog's list is filled from the history as
        // this call leaves it.
        if (Data.ChatDataProvider.ActiveChatChannel is { } channel) ChatModel.ReduceHistory(channel);
        DialogType.Chat.OpenDialog(closeOthers: true);
    }
}
