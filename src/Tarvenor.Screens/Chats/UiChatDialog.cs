/*
 * Runs the chat dialog: it switches between the two channels, sends what the player writes and
 * shows the reason when writing is not possible. Signals mark the dialog and its UiChatList as
 * dirty, and UpdateContent then brings toggles, input field and state in line with the model. The
 * active channel is kept by the model, so a toggle only asks the service to change it. The field's
 * text belongs to m_addressee, so ChangeAddressee has to run after a change of channel, before the
 * field is used again.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Chats;
using Tarvenor.Model.Players;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>The chat dialog with its two channels. Each keeps its unsent input.</summary>
public sealed class UiChatDialog : UiServerDrivenView
{
    /// <summary>
    /// Prepare trims before it cuts, so outer spaces do not use up the limit: 10 leading spaces and
    /// 745 letters are sent as all 745 letters.
    /// </summary>
    public const int MAX_MESSAGE_LENGTH = 750;

    [Authored] public UiDialog m_dialog;
    [Authored] public UiChatList m_list;
    [Authored] public Toggle m_global, m_alliance;
    /// <summary>The input line, and the line below messages that explains why the player cannot write.</summary>
    [Authored] public SceneObject m_inputLine, m_disabledLine;
    [Authored] public Text m_disabledInfo;
    [Authored] public UiButton m_joinAlliance, m_sendMessageButton;
    [Authored] public InputField m_chatInput;
    [Authored] public UiChatContextMenu m_contextMenu;

    /// <summary>
    /// Holds the text of the channel that is not being written to. For the current addressee, the
    /// field itself counts, and an entry here may be outdated.
    /// </summary>
    readonly Dictionary<ChatChannelType, string> m_unsent = [];
    /// <summary>The channel for which the field's text is meant.</summary>
    ChatChannelType m_addressee;

    [Inject] public ChatModelChannelsUpdatedSignal ChatModelChannelsUpdatedSignal { get; set; }
    [Inject] public ChatModelHistorySetSignal ChatModelHistorySetSignal { get; set; }
    [Inject] public ChatModelUpdatedMessageSignal ChatModelUpdatedMessageSignal { get; set; }
    [Inject] public ChatConnectionChangedSignal ChatConnectionChangedSignal { get; set; }
    [Inject] public PlayerModelChangedSignal PlayerModelChangedSignal { get; set; }
    [Inject] public ITvChatService TvChatService { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    static ChatChannelType ActiveType => Data.ChatDataProvider.ActiveChatChannelType;

    /// <summary>Trims the text and cuts it to the maximum length.</summary>
    public static string Prepare(string text) => text.Trim().Cut(MAX_MESSAGE_LENGTH);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Set silently, because the toggles only follow the model here and must not ask the
        // service for the channel again.
        m_global.SetSilently(ActiveType == ChatChannelType.Global);
        m_alliance.SetSilently(ActiveType == ChatChannelType.Alliance);
        ChangeAddressee();
        UpdateState();
        // The active channel can be of another type than the chosen page, as when the player has
        // no alliance. The list then shows none of its messages, so it must not be marked as read.
        if (Data.ChatDataProvider.ActiveChatChannel is { } channel && channel.Type == ActiveType) TvChatService.SetChannelToHasBeenReadByUser(channel);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateEventType(UiLogicEventType.ChatData);
        LuminaAnswers.LogChat(LuminaAnswers.ChatLogType.ChatDialogOpened);
    }

    protected override void OnDisabled()
    {
        LuminaAnswers.LogChat(LuminaAnswers.ChatLogType.ChatDialogClosed);
        // Close does not raise Left, unlike Leave, so the field is not offered for writing while
        // the dialog goes away.
        m_contextMenu.Close();
        base.OnDisabled();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // With the menu open, Leave closes it and returns true, so the callback returns false;
        // without an open menu, the callback returns true.
        m_dialog.EnableBackButton(_ => !m_contextMenu.Leave(), useBackImage: false);
        m_contextMenu.Left += LetWrite;
        m_global.Changed += on => SetChannel(on, ChatChannelType.Global);
        m_alliance.Changed += on => SetChannel(on, ChatChannelType.Alliance);
        // Not in `SetChannel`, which does not hear of a click on the channel that is open already.
        foreach (var channel in new[] { m_global, m_alliance }) channel.SceneObject.Add<ClickCatcher>().OnClick += _ => LetWrite();
        m_joinAlliance.SetClickCallback(_ => DialogType.Alliances.OpenDialog(closeOthers: true));
        m_sendMessageButton.SetClickCallback(_ =>
        {
            bool wasSent = OnBtSendChatMessage();
            m_chatInput.Offer(replaces: false);         // as after Enter
            return wasSent;
        });
        m_chatInput.Submitted += _ => OnBtSendChatMessage();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        ChatModelChannelsUpdatedSignal.AddListener(Refresh);
        ChatModelHistorySetSignal.AddListener(OnHistorySet);
        ChatModelUpdatedMessageSignal.AddListener(OnMessageUpdated);
        ChatConnectionChangedSignal.AddListener(OnConnectionChanged);
        PlayerModelChangedSignal.AddListener(OnPlayerChanged);
        LetWrite();
    }

    protected override void RemoveListeners()
    {
        ChatModelChannelsUpdatedSignal.RemoveListener(Refresh);
        ChatModelHistorySetSignal.RemoveListener(OnHistorySet);
        ChatModelUpdatedMessageSignal.RemoveListener(OnMessageUpdated);
        ChatConnectionChangedSignal.RemoveListener(OnConnectionChanged);
        PlayerModelChangedSignal.RemoveListener(OnPlayerChanged);
        base.RemoveListeners();
    }

    void Refresh()
    {
        m_contextMenu.Close();
        NotifyDirty();
        m_list.NotifyDirty();
    }

    /// <summary>Without a connection, the field is hidden and loses the keys.</summary>
    void OnConnectionChanged()
    {
        Refresh();
        // Offers the field only if nothing else is selected, so that a new connection does not
        // take the focus from another control.
        if (ApplicationModel.IsChatConnected && EventSystem.Current is { Selected: null }) LetWrite();
    }

    void OnPlayerChanged()
    {
        // Closes the menu only for a message of an alliance that the player has left. Refresh
        // would close it at every change of the player's data.
        m_contextMenu.CloseForOutsider();
        NotifyDirty();
        m_list.NotifyDirty();
    }

    void OnMessageUpdated(ITvChatMessage message) => m_list.NotifyDirty();

    void OnHistorySet(ITvChatChannel channel)
    {
        // A history that arrives for the other channel must not scroll the list that is being
        // read.
        if (channel.Name == Data.ChatDataProvider.ActiveChatChannel?.Name) m_list.RetrieveChatMessages(scrollToBottom: true);
    }

    void SetChannel(bool on, ChatChannelType type)
    {
        // The toggle that goes off names no new channel, so only the one that goes on is passed to
        // the service.
        if (on) TvChatService.SetActiveChannel(type);
    }

    void LetWrite()
    {
        // Text and visibility are settled first, so that the field is offered with the text of the
        // right channel.
        ChangeAddressee();
        UpdateState();
        m_chatInput.Offer(replaces: false);
    }

    string? FindObstacle() => ChatObstacles.Find(ApplicationModel, Data);

    void UpdateState()
    {
        string? obstacle = FindObstacle();
        m_inputLine.SetActive(obstacle == null);
        // An empty list gives the reason in its own hint, so this line is needed only below
        // messages.
        m_disabledLine.SetActive(obstacle != null && UiChatList.HasMessages);
        m_joinAlliance.SceneObject.SetActive(obstacle == ChatObstacles.NO_ALLIANCE);
        if (obstacle != null) m_disabledInfo.Value = UiTextTools.Localize(obstacle);
    }

    /// <summary>The game changes the channel, too, for example after a reconnect. What was written for the world must not go to the alliance.</summary>
    void ChangeAddressee()
    {
        if (m_addressee == ActiveType) return;
        // The rest of a sentence is not meant for the others either.
        if (m_chatInput is { Focused: true, Text: not "" }) EventSystem.Current?.Selected = null;
        // With "hello" typed for Global and a change to Alliance, "hello" is stored under Global
        // and the field gets what was left for Alliance. Changing back restores "hello".
        m_unsent[m_addressee] = m_chatInput.Text;
        m_addressee = ActiveType;
        m_chatInput.Text = m_unsent.GetValueOrDefault(m_addressee, "");
        if (m_chatInput.Focused) m_chatInput.Offer(replaces: false);
    }

    /// <summary>A message that was not sent stays in the field.</summary>
    bool OnBtSendChatMessage()
    {
        string text = Prepare(m_chatInput.Text);
        // The obstacle is looked up again at the moment of sending, since the state of the input
        // line dates from the last UpdateState.
        if (text == "" || FindObstacle() != null || Data.ChatDataProvider.ActiveChatChannel is not { } channel || channel.Type != ActiveType) return false;
        bool wasSent = TvChatService.SendMessage(channel, text);
        // Runs after a failed attempt, too; only the log entry and the clearing of the field
        // depend on success.
        m_list.RetrieveChatMessages(scrollToBottom: true);
        if (!wasSent) return false;
        LuminaAnswers.LogChat(LuminaAnswers.ChatLogType.ChatMessageSent);
        m_chatInput.Text = "";
        return true;
    }
}
