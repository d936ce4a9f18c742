namespace Tarvenor.Model.Marches;

/// Sends troops out and calls them back.
public interface IMarchService : Net.IService
{
    Promise RecallMarch(long marchId);
}
