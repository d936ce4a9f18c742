namespace Tarvenor.Net.Chats;

/// <summary>Plugin, method and command names of the chat server.</summary>
public static class ChatConstants
{
    public const string
        MESSAGE_COMMAND_WHO = "/who",
        PLUGIN_CHAT = "chat", PLUGIN_CHAT_RPC = "chat/rpc", PLUGIN_MARK_AS_READ = "chat/markasread",
        METHOD_CONNECTED = "connected", METHOD_GET_HISTORY = "get-history", METHOD_SEND_MESSAGE = "send", METHOD_USER_LEFT = "user-left",
        METHOD_USER_JOINED = "user-joined", METHOD_COMMAND_WHO = "who", METHOD_UPDATE_MESSAGE = "update",
        METHOD_UPDATE_CHANNEL_METADATA = "update-channel-metadata", METHOD_UPDATE_USER = "update-user-metadata",
        METHOD_UPDATE_OTHER_USER = "update-other-user-metadata", METHOD_JOINED_CHANNEL = "joined-channel",
        METHOD_GET_USER_METADATA = "get-user-metadata",
        /// <summary>The correlation value of all requests: responses are matched by method instead.</summary>
        EMPTY_COORELATION_VALUE = "1";
}
