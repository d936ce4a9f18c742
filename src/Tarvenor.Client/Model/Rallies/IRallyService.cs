namespace Tarvenor.Model.Rallies;

/// Members of an alliance march together.
public interface IRallyService
{
    /// Asks only if there are rallies.
    void RequestAllDetails();
}
