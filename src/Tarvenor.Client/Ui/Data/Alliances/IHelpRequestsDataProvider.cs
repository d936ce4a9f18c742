using Tarvenor.Core;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>Members of an alliance help each other with buildings and with healing, each once for a work.</summary>
public interface IHelpRequestsDataProvider
{
    bool CanRequestBuildingHelp(int buildingSlotId);
    /// <summary>Nobody helps with it.</summary>
    bool CanRequestTroopCreationHelp() => false;
    bool CanRequestTroopHealingHelp();
    /// <summary>Nobody helps with it.</summary>
    bool CanRequestDivinePowerHelp(string divinePowerId) => false;
    /// <summary>The player can help with a request of another member.</summary>
    bool CanHelp(long requestId);
    int GetIncomingHelpRequestCount();
    ProtobufDictionary<long, Resp.HelpRequest> GetIncomingHelpRequests();
}
