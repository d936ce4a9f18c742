namespace Tarvenor.Ui.Data.Alliances;

/// The stocks of the alliance.
public interface IAllianceResourcesDataProvider
{
    long GetValue(UiResourceType type);
}
