/*
 * Decides whether a message can be reported and shows the message box for it.
 */
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.AutoChats;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>Reports a message. Only available for other players' messages in the world channel.</summary>
public sealed class ReportMessageAction : IContextMenuAction
{
    [Inject] public IUiLogicData Data { get; set; }

    /// <summary>
    /// The channel is looked up by the name in the message, not taken from the active channel, and
    /// a lookup that yields null fails the pattern.
    /// </summary>
    public bool IsEnabled(ITvChatMessage message) =>
        Data.FeatureFlagDataProvider.IsGlobalChatEnabled()
        && message.SenderId > 0 && message.SenderId != Data.PlayerDataProvider.GetId()
        && !AutoChatHelper.IsAutoMessage(message.Type)
        && Data.ChatDataProvider.GetChannelByName(message.ChannelName) is { Type: ChatChannelType.Global };

    public void Execute(ITvChatMessage message) => UiView.MessageBox?.ShowReportChatMessageBox(message);
}
