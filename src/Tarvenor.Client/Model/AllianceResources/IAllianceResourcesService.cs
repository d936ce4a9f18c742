namespace Tarvenor.Model.AllianceResources;

/// <summary>The stocks of the alliance.</summary>
public interface IAllianceResourcesService
{
    void RequestResources();
}
