using Tarvenor.Model.AutoChats;
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Data.Alliances;

namespace Tarvenor.Ui.Hud.AutoChats;

/// <summary>Greets the alliance that the player has joined or founded. A locked alliance greets its new member instead.</summary>
public sealed class AutoChatAllianceJoinedCommand : AutoChatCommand
{
    [Inject] public int AllianceId { get; set; }
    [Inject] public IAllianceDataProvider AllianceDataProvider { get; set; }
    [Inject] public ChatModelChannelsUpdatedSignal ChannelsUpdatedSignal { get; set; }

    public override void Execute()
    {
        if (AllianceDataProvider.IsLocked(AllianceId)) return;
        if (ChatDataProvider.GetChannelByType(ChatChannelType.Alliance) != null)
        {
            Greet();
            return;
        }
        // The server opens the alliance's channel a moment after the membership.
        Retain();
        ChannelsUpdatedSignal.AddOnce(OnChannelsUpdated);
    }

    void OnChannelsUpdated()
    {
        Greet();
        Release();
    }

    void Greet() => SendAutoMessage(
        AllianceDataProvider.GetOwnRank() == UiAllianceRank.Leader ? AutoChatConstants.KEY_ALLIANCE_CREATED : AutoChatConstants.KEY_ALLIANCE_JOINED);
}
