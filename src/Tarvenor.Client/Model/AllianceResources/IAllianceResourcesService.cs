namespace Tarvenor.Model.AllianceResources;

/// The stocks of the alliance.
public interface IAllianceResourcesService
{
    void RequestResources();
}
