using Tarvenor.Frame.Application;
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Data;

namespace Tarvenor.Ui.Screens.Chats;

/// <summary>Determines why the player cannot write in the active channel.</summary>
static class ChatObstacles
{
    public const string NO_ALLIANCE = "base.chat.join_alliance_to_chat_hint";
    const string CONNECTING = "base.chat.chat_is_connecting";

    /// <summary>Returns the text key of the reason, or null if the player can write.</summary>
    public static string? Find(ApplicationModel application, IUiLogicData data) => data.ChatDataProvider.ActiveChatChannelType switch
    {
        _ when !application.IsChatConnected => CONNECTING,
        ChatChannelType.Alliance when !data.PlayerDataProvider.InAlliance() => NO_ALLIANCE,
        ChatChannelType.Global when !data.FeatureFlagDataProvider.IsGlobalChatEnabled() => "base.chat.global_chat_infotext",
        _ => null,
    };

    /// <summary>As above, for a channel without a line: nobody knows that it is empty before the earlier lines have arrived.</summary>
    public static string? FindForEmpty(ApplicationModel application, IUiLogicData data) =>
        Find(application, data) ?? (data.ChatDataProvider.ActiveChatChannel is { HasHistory: true } ? null : CONNECTING);
}
