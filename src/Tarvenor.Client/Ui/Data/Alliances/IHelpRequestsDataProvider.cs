using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Alliances;

/// Members of an alliance help each other with buildings and with healing, each once for a work.
public interface IHelpRequestsDataProvider
{
    bool CanRequestBuildingHelp(int buildingSlotId);
    /// Nobody helps with it.
    bool CanRequestTroopCreationHelp() => false;
    bool CanRequestTroopHealingHelp();
    /// Nobody helps with it.
    bool CanRequestDivinePowerHelp(string divinePowerId) => false;
    /// The player can help with a request of another member.
    bool CanHelp(long requestId);
    int GetIncomingHelpRequestCount();
    ProtobufDictionary<long, Resp.HelpRequest> GetIncomingHelpRequests();
}
