namespace Tarvenor.Ui.Data.Alliances;

/// <summary>The stocks of the alliance.</summary>
public interface IAllianceResourcesDataProvider
{
    long GetValue(UiResourceType type);
}
